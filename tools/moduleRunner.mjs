import { fileURLToPath } from 'node:url';
import { createServer } from 'vite';

export const root = fileURLToPath(new URL('..', import.meta.url));

/**
 * Runs our TypeScript in Node: modules are found and compiled just as for the page.
 * @typedef {Awaited<ReturnType<typeof openModuleRunner>>} ModuleRunner
 */
export async function openModuleRunner() {
  const vite = await createServer({
    root,
    configFile: false,
    appType: 'custom',
    logLevel: 'warn',
    resolve: { tsconfigPaths: true },
    server: { middlewareMode: true, ws: false, watch: null, hmr: false },
    optimizeDeps: { noDiscovery: true },
    // Its package names a file for Node that Node cannot import; the one for bundlers is fine.
    ssr: { noExternal: ['maxrects-packer'] },
  });
  const environment = /** @type {import('vite').RunnableDevEnvironment} */ (vite.environments.ssr);
  return {
    /** @type {(file: string) => Promise<any>} */
    import: file => environment.runner.import(file),
    close: () => vite.close(),
    environment,
  };
}
