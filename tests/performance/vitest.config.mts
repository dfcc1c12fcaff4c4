import { defineConfig } from 'vitest/config';
import base from '../../vitest.config.mjs';

export default defineConfig({
  ...base,
  test: {
    ...base.test,
    include: ['tests/performance/*.speed.ts'],
    testTimeout: 120_000,
    disableConsoleIntercept: true,
    execArgv: ['--expose-gc'],
  },
});
