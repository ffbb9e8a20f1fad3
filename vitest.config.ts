import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: {
    include: ['tests/**/*.test.{ts,tsx}'],
    // Its package names a file for Node that Node cannot import; the one for bundlers is fine.
    server: { deps: { inline: ['maxrects-packer'] } },
  },
});
