import { type Page } from '@playwright/test';
import { expect, test } from '../e2e/fixtures';
import { measureReference } from './reference';

/** How long a single-choice question shows the selected answer before the next page opens. */
const CHOICE_MS = 300;

/** As a multiple of the reference workload. */
const LIMIT = 1.5;

/**
 * Chooses the first answer, and measures the time from pressing the button to the first frame of the
 * next page. Returns undefined if the answer itself opens that page, or if none opens.
 */
const openNextPage = (page: Page) =>
  page.evaluate(async choiceMs => {
    const frame = () => new Promise(requestAnimationFrame);
    const pause = (ms: number) => new Promise(done => setTimeout(done, ms));
    // The next page is rendered before it is visible.
    const find = (selector: string) =>
      [...document.querySelectorAll<HTMLElement>(selector)].filter(each => each.checkVisibility());
    const title = () => find('[role=heading], h1, h2')[0]?.textContent ?? '';
    const before = title();
    const answer = find('[aria-pressed]')[0];
    const findButton = () =>
      find('button:not([aria-pressed])').findLast(
        button => button.getBoundingClientRect().top > innerHeight / 2 && !button.ariaDisabled,
      );
    // A page ignores presses right after it appears, which may be part of a double tap.
    await pause(420);
    if (answer && !find('[aria-pressed=true]')[0]) {
      answer.click();
      await pause(choiceMs + 200);
      if (title() !== before) return undefined;
    }
    const start = performance.now();
    findButton()?.click();
    for (let waited = 0; title() === before; waited++) {
      if (waited > 300) return undefined;
      await frame();
    }
    await frame();
    return { title: title(), time: performance.now() - start };
  }, CHOICE_MS);

test('the next page of the onboarding opens immediately', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading').first()).toBeVisible();
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const reference = await measureReference(page);
  const times: number[] = [];
  for (let index = 0; index < 30; index++) {
    const opened = await openNextPage(page);
    if (opened) {
      times.push(opened.time);
      console.log(opened.title, Math.round(opened.time));
    }
  }
  const median = times.sort((a, b) => a - b)[times.length >> 1] ?? NaN;
  expect(median).toBeLessThan(LIMIT * reference);
});
