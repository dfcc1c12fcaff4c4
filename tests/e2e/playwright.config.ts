import { availableParallelism } from 'node:os';
import { defineConfig } from '@playwright/test';

export default defineConfig({
  testDir: '.',
  outputDir: '../../test-results',
  fullyParallel: true,
  workers: Math.ceil(availableParallelism() * 0.7),
  // Only what fails waits that long: a busy machine takes ten times as long as a quiet one.
  timeout: 240_000,
  expect: { timeout: 30_000 },
  // What only a stutter of the machine broke passes the next time, and is listed as flaky.
  retries: 2,
  reporter: 'list',
  use: {
    actionTimeout: 60_000,
    viewport: { width: 390, height: 844 },
    deviceScaleFactor: 2,
    hasTouch: true,
    locale: 'en-GB',
    screenshot: 'only-on-failure',
    launchOptions: { executablePath: process.env.CHROMIUM_PATH ?? '/usr/bin/chromium' },
  },
});
