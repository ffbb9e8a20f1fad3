import { defineConfig } from 'vite';
import { resourcesPlugin } from './tools/resourcesPlugin.mjs';

export default defineConfig({
  // Relative addresses: the built game runs from any folder.
  base: './',
  plugins: [resourcesPlugin()],
  server: { watch: { ignored: ['**/build/**', '**/dist/**'] } },
  build: { target: 'es2023', chunkSizeWarningLimit: 2000, reportCompressedSize: false },
});
