import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    include: ['tests/**/*.test.{ts,tsx}'],
    // Some tests draw, or open a browser, on machines that are busy with other tests.
    testTimeout: 30_000,
    hookTimeout: 60_000,
    // Its package names a file for Node that Node cannot import; the one for bundlers is fine.
    server: { deps: { inline: ['maxrects-packer'] } },
  },
});
