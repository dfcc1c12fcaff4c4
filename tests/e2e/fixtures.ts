import { spawn } from 'node:child_process';
import { resolve } from 'node:path';
import { test as base, expect, type Page } from '@playwright/test';

/** Described at `createRecognitionApi` in `devserver/recognition.mjs`. */
interface RecognitionMock {
  answer?: string;
  delayMs?: number;
  times?: number;
  endpoint?: string;
}

interface Server {
  address: string;
  /**
   * Simulates slow, failing or invalid responses of the recognition service, which also deletes
   * accounts. Without options, it responds normally again.
   */
  mockRecognition(behaviour?: RecognitionMock): Promise<void>;
  /** The last sign-in code sent to this address. */
  readCode(email: string): string;
}

async function startServer() {
  const child = spawn(process.execPath, [resolve(__dirname, '../../scripts/serve.mjs')]);
  const address = await new Promise<string>((onAddress, onError) => {
    child.stdout.once('data', data => onAddress(String(data).trim()));
    child.stderr.once('data', data => onError(new Error(String(data))));
  });
  let output = '';
  child.stdout.on('data', data => (output += String(data)));
  const readCode = (email: string) => output.split(`${email}: `).at(-1)?.slice(0, 6) ?? '';
  return { child, address, readCode };
}

/** Collects uncaught and logged errors, which fail the test unless it empties the list. */
function watchErrors(page: Page) {
  const errors: string[] = [];
  page.on('pageerror', error => errors.push(error.stack ?? error.message));
  page.on('console', message => {
    if (message.type() === 'error') errors.push(message.text());
  });
  return errors;
}

/** Closes the streak screen, which opens after the first meal of a day. */
async function dismissStreak(page: Page) {
  const streakHeading = page.getByRole('heading', { name: /^\d+ days? streak$/ });
  await page.addLocatorHandler(streakHeading, () =>
    page.getByRole('button', { name: 'Continue' }).click(),
  );
}

interface Fixtures {
  errors: string[];
  autoDismissStreak: boolean;
}

export const test = base.extend<Fixtures, { server: Server }>({
  server: [
    // Playwright requires a destructured first argument.
    // eslint-disable-next-line no-empty-pattern
    async ({}, use) => {
      const { child, address, readCode } = await startServer();
      await use({
        address,
        readCode,
        mockRecognition: async (behaviour = {}) => {
          await fetch(`${address}/dev/behaviour`, {
            method: 'POST',
            body: JSON.stringify(behaviour),
          });
        },
      });
      child.kill();
    },
    { scope: 'worker' },
  ],
  autoDismissStreak: [true, { option: true }],
  page: async ({ page, autoDismissStreak }, use) => {
    if (autoDismissStreak) await dismissStreak(page);
    await use(page);
  },
  baseURL: ({ server }, use) => use(server.address),
  errors: [
    async ({ page }, use) => {
      const errors = watchErrors(page);
      await use(errors);
      expect(errors).toEqual([]);
    },
    { auto: true },
  ],
});

export { expect };
