import { type Browser, type Page } from '@playwright/test';
import { expect, test } from '../journeys/app';
import { seedStore } from '../journeys/storedState';
import { createFiveYears } from '../fiveYears';

const ROUNDS = 7;
const FIVE_YEARS = 1825;

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;

/** Presses a tab as soon as there is one, and notes when it answers, and every long task after. */
function pressFirstTab() {
  const notes = () => document.documentElement.dataset;
  const look = new MutationObserver(() => {
    const tab = document.querySelector<HTMLElement>('[role=tab][aria-selected=false]:nth-child(3)');
    if (!tab) return;
    look.disconnect();
    const answer = new MutationObserver(() => {
      answer.disconnect();
      notes().answered = String(performance.now());
    });
    answer.observe(tab, { attributes: true, attributeFilter: ['aria-selected'] });
    tab.click();
  });
  look.observe(document, { childList: true, subtree: true });
  new PerformanceObserver(list => {
    for (const { startTime, duration } of list.getEntries()) {
      if (startTime > Number(notes().answered) + 500) notes().longest = String(duration);
    }
  }).observe({ type: 'longtask' });
}

async function start(browser: Browser, baseURL: string, slices: Record<string, unknown>) {
  const context = await browser.newContext({ baseURL });
  const page: Page = await context.newPage();
  await seedStore(page, slices);
  await page.addInitScript(pressFirstTab);
  await page.goto('/');
  const answered = await page.waitForFunction(() => document.documentElement.dataset.answered);
  const time = Number(await answered.jsonValue());
  await context.close();
  return time;
}

test('years of diary hardly delay the start', async ({ browser, server }) => {
  test.setTimeout(600_000);
  const past = {
    'an empty diary': { root: 'app' },
    'five years': createFiveYears(),
    'twenty years': createFiveYears(4 * FIVE_YEARS),
  };
  const times: Record<string, number[]> = {};
  for (let round = 0; round < ROUNDS; round++) {
    for (const [name, slices] of Object.entries(past)) {
      (times[name] ??= []).push(await start(browser, server.address, slices));
    }
  }
  const [empty = NaN, ...full] = Object.values(times).map(median);
  console.log(
    Object.entries(times)
      .map(([name, all]) => `${name}: ${all.map(Math.round)}`)
      .join('\n'),
  );
  for (const time of full) expect(time / empty).toBeLessThan(1.1);
});
