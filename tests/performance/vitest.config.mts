/*
 * Runs the speed measurements on top of the base configuration, with more time and with access to
 * the garbage collector.
 */
import { defineConfig } from 'vitest/config';
import base from '../../vitest.config.mjs';

export default defineConfig({
  ...base,
  test: {
    ...base.test,
    include: ['tests/performance/*.speed.ts'],
    testTimeout: 120_000,
    // Parallel files would slow each other.
    fileParallelism: false,
    disableConsoleIntercept: true,
    execArgv: ['--expose-gc'],
  },
});
