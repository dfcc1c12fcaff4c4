import { expect, test } from '../journeys/app';
import { seedStore } from '../journeys/storedState';
import { createFiveYears } from '../fiveYears';

const ROUNDS = 7;

const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;
const inMs = (time: number) => `${Math.round(time)} ms`;

/** Presses a tab as soon as there is one, and notes when it answers. */
function pressFirstTab() {
  const look = new MutationObserver(() => {
    const tab = document.querySelector<HTMLElement>('[role=tab][aria-selected=false]:nth-child(3)');
    if (!tab) return;
    look.disconnect();
    const answer = new MutationObserver(() => {
      answer.disconnect();
      document.documentElement.dataset.answered = String(performance.now());
    });
    answer.observe(tab, { attributes: true, attributeFilter: ['aria-selected'] });
    tab.click();
  });
  look.observe(document, { childList: true, subtree: true });
}

test('years of diary hardly delay the start', async ({ page, browser, server }) => {
  test.setTimeout(300_000);
  const fiveYears = createFiveYears();
  const past = { 'an empty diary': { root: 'app' }, 'five years of diary': fiveYears };
  const times: Record<string, number[]> = {};
  let loaded = 0;

  for (let round = 0; round < ROUNDS; round++) {
    for (const [name, slices] of Object.entries(past)) {
      const context = await browser.newContext({ baseURL: server.address });
      const opened = await context.newPage();
      await seedStore(opened, slices);
      await opened.addInitScript(pressFirstTab);
      await opened.goto('/');
      const answered = await opened.waitForFunction(
        () => document.documentElement.dataset.answered,
      );
      (times[name] ??= []).push(Number(await answered.jsonValue()));
      loaded = await opened.evaluate(() =>
        (performance.getEntriesByType('resource') as PerformanceResourceTiming[])
          .map(({ encodedBodySize }) => encodedBodySize)
          .reduce((sum, size) => sum + size, 0),
      );
      await context.close();
    }
  }

  await page.goto('/seed-store');
  const parse = await page.evaluate(state => {
    const text = JSON.stringify(state);
    const runs = Array.from({ length: 7 }, () => {
      const start = performance.now();
      JSON.parse(text);
      return performance.now() - start;
    });
    return runs.sort((a, b) => a - b)[3] ?? NaN;
  }, fiveYears);

  const [empty = NaN, full = NaN] = Object.values(times).map(median);
  console.log(`Start until a tab answers, with an empty diary: ${inMs(empty)}`);
  console.log(`Start until a tab answers, with five years:     ${inMs(full)}`);
  console.log(`One JSON.parse of the five years:               ${inMs(parse)}`);
  console.log(`Loaded at the start:                            ${Math.round(loaded / 1000)} KB`);
  expect(full - empty).toBeLessThan(2 * parse);
});
