import { defineConfig } from 'vitest/config';

export default defineConfig({
  test: { include: ['test/**/*.test.ts'], silent: 'passed-only', setupFiles: ['test/setup.ts'], testTimeout: 60_000 },
});
