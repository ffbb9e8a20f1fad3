import { createHash } from 'node:crypto';
import { cpSync, createReadStream, existsSync, readdirSync } from 'node:fs';
import path from 'node:path';
import { root } from './moduleRunner.mjs';
import { packChanges } from './packChanges.mjs';

const packed = path.join(root, 'build/resources');
const types = { '.json': 'application/json', '.webp': 'image/webp', '.woff2': 'font/woff2' };

/**
 * Gives the page the packed resources at `resources/`. While the game is being worked on, changed drawings are drawn again and
 * the page reloads; a built game gets a copy.
 * @returns {import('vite').Plugin}
 */
export function resourcesPlugin() {
  /** @type {ReturnType<typeof packChanges>} */
  let packing;
  return {
    name: 'packed-resources',

    /** The page opens when there is something to see. */
    async configureServer(server) {
      let shown = JSON.stringify((await packChanges()).manifest);
      const packAgain = async () => {
        try {
          const packed = JSON.stringify((await packChanges()).manifest);
          if (packed !== shown) server.ws.send({ type: 'full-reload' });
          shown = packed;
        } catch (error) {
          // A text may be half typed: the next change brings it in order.
          server.config.logger.error(error.message, { timestamp: true });
        }
      };
      /** @type {NodeJS.Timeout} */
      let soon;
      server.watcher.on('all', (_event, file) => {
        if (!file.startsWith(path.join(root, 'resources'))) return;
        // Editors write a file in several goes.
        clearTimeout(soon);
        soon = setTimeout(packAgain, 50);
      });

      server.middlewares.use('/resources', (request, response, next) => {
        const file = path.join(packed, path.normalize(decodeURI(request.url.split('?')[0])));
        const type = types[path.extname(file)];
        if (!type || !existsSync(file)) return next();
        response.setHeader('Content-Type', type);
        createReadStream(file).pipe(response);
      });
    },

    buildStart() {
      if (this.environment.mode === 'build') packing = packChanges();
    },

    async transformIndexHtml(html, { server }) {
      return server ? html : html.replace('manifest.json', manifestName(await packing));
    },

    async writeBundle({ dir }) {
      const report = await packing;
      for (const file of report.files) {
        const name = file === 'manifest.json' ? manifestName(report) : file;
        cpSync(path.join(packed, file), path.join(dir, 'resources', name));
      }
      cpSync(path.join(root, 'CREDITS.md'), path.join(dir, 'CREDITS.md'));
      // Fonts may only be passed on together with their licence.
      const fonts = path.join(root, 'node_modules/@fontsource');
      for (const font of readdirSync(fonts)) {
        cpSync(path.join(fonts, font, 'LICENSE'), path.join(dir, `resources/fonts/${font}-license.txt`));
      }
    },
  };
}

/**
 * Like every file of a built game except its page, the manifest carries its content in its name: a new game never meets an old one.
 * @param {import('./pack/Packer').Report} report
 */
const manifestName = ({ manifest }) =>
  `manifest-${createHash('sha1').update(JSON.stringify(manifest)).digest('hex').slice(0, 8)}.json`;
