/*
 * Compares how long the statistics take to open with 28 and with 1825 days of diary. The store is
 * seeded once for each size, and each round loads the app again, so that nothing kept in memory by
 * an earlier opening shortens the next. The limit is the ratio of the two medians, which makes it
 * independent of the machine's speed.
 */
import { type Page } from '@playwright/test';
import { createDiaryHistory } from '../diaryHistory';
import { expect, test } from '../e2e/fixtures';
import { seedStore } from '../e2e/storedState';

const ROUNDS = 7;

/** Milliseconds until the charts of the statistics are rendered. */
const openStatistics = (page: Page) =>
  page.evaluate(async () => {
    const start = performance.now();
    globalThis.__dovu?.navigate?.('trivelon.statistics', { openedFrom: 'settings' });
    while (!document.body.textContent.includes('Longest streak'))
      await new Promise(requestAnimationFrame);
    // Frame callbacks run before painting, so a second one lets the frame with the charts be
    // painted and counted.
    await new Promise(requestAnimationFrame);
    return performance.now() - start;
  });

async function measure(page: Page, days: number) {
  await seedStore(page, createDiaryHistory(days));
  const times: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    await page.goto('/');
    await expect(page.getByRole('tablist')).toBeVisible();
    // Wait for background work after the start, which other tests measure.
    await page.waitForTimeout(6000);
    times.push(await openStatistics(page));
  }
  const median = times.sort((a, b) => a - b)[ROUNDS >> 1] ?? NaN;
  console.log(`Opening the statistics with ${days} days of diary: ${Math.round(median)} ms`);
  return median;
}

test('years of data hardly delay the statistics', async ({ page }) => {
  const fewDays = await measure(page, 28);
  expect((await measure(page, 1825)) / fewDays).toBeLessThan(2);
});
