import { defineConfig } from 'vitest/config';

const inBrowser = 'tests/browser/*.test.ts';

export default defineConfig({
  resolve: { tsconfigPaths: true },
  test: {
    // Some tests draw, or open a browser, on machines that are busy with other tests.
    testTimeout: 120_000,
    hookTimeout: 120_000,
    // A test that expects nothing can't fail.
    expect: { requireAssertions: true },
    // Its package names a file for Node that Node cannot import; the one for bundlers is fine.
    server: { deps: { inline: ['maxrects-packer'] } },
    projects: [
      {
        extends: true,
        test: {
          name: 'rules',
          include: ['tests/**/*.test.{ts,tsx}'],
          exclude: [inBrowser],
          // Every test begins a game of its own. The code behind it is read once, not for each file.
          isolate: false,
          restoreMocks: true,
          unstubGlobals: true,
        },
      },
      {
        extends: true,
        test: {
          name: 'page',
          include: [inBrowser],
          globalSetup: 'tests/browser/setup.ts',
        },
      },
    ],
  },
});
