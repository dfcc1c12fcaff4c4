import { resolve } from 'node:path';
import { defineConfig } from 'vitest/config';

export default defineConfig({
  resolve: { alias: [{ find: /^@\//, replacement: `${resolve('.')}/` }] },
  test: { include: ['tests/phone/*.test.mjs'], testTimeout: 180_000, retry: 1 },
});
