import { defineConfig } from 'vite';
import { resourcesPlugin } from './tools/resourcesPlugin.mjs';

export default defineConfig({
  // Relative addresses: the built game runs from any folder.
  base: './',
  plugins: [resourcesPlugin()],
  resolve: { tsconfigPaths: true },
  server: { watch: { ignored: ['**/build/**', '**/dist/**'] } },
  // Found only when a module asks for them, they would make the page load anew.
  optimizeDeps: { include: ['d3-ease', 'fflate', 'pixi.js', 'pixi.js/unsafe-eval', 'sat'] },
  build: {
    // Safari before 16.4 knows no static blocks.
    target: ['es2023', 'safari16'],
    // Safari never asks again for a preloaded script that was lost on its way, however often the page is loaded anew.
    modulePreload: false,
    reportCompressedSize: false,
    license: { fileName: 'licenses.md' },
    // All screens come in one file, behind the first picture.
    chunkSizeWarningLimit: 4000,
    rolldownOptions: {
      // Parts of the renderer that `Display` does without. Left out, the first picture needs a single script.
      external: /\/(browser|webworker)All\.mjs$/,
      // Components can be looked up by the names of their classes.
      output: { keepNames: true },
      checks: { bundlerTimings: false },
    },
  },
});
