import { defineConfig } from 'vitest/config';

export default defineConfig({ test: { include: ['tests/phone/*.test.mjs'], testTimeout: 60_000 } });
