import { type Page } from '@playwright/test';
import { expect, test } from '../e2e/fixtures';

/** What a press on a single answer waits for, so that the person sees what they chose. */
const CHOICE_MS = 300;

/** Answers the page in front with its first answer, and waits for the next page's first frame. */
const turnPage = (page: Page) =>
  page.evaluate(async choiceMs => {
    const frame = () => new Promise(requestAnimationFrame);
    const pause = (ms: number) => new Promise(done => setTimeout(done, ms));
    // The next page is drawn before it is seen.
    const find = (selector: string) =>
      [...document.querySelectorAll<HTMLElement>(selector)].filter(each => each.checkVisibility());
    const title = () => find('[role=heading], h1, h2')[0]?.textContent ?? '';
    const before = title();
    const answer = find('[aria-pressed]')[0];
    const findButton = () =>
      find('button:not([aria-pressed])').findLast(
        button => button.getBoundingClientRect().top > innerHeight / 2 && !button.ariaDisabled,
      );
    // The page takes a press right after it came for the second one of a double tap.
    await pause(420);
    let start = performance.now();
    if (answer && !find('[aria-pressed=true]')[0]) {
      answer.click();
      start += choiceMs;
      await pause(choiceMs + 200);
      if (title() !== before) return undefined;
      start = performance.now();
    }
    findButton()?.click();
    for (let waited = 0; title() === before; waited++) {
      if (waited > 300) return undefined;
      await frame();
    }
    await frame();
    return { title: title(), time: performance.now() - start };
  }, CHOICE_MS);

test('a page of the questionnaire follows at once', async ({ page }) => {
  await page.goto('/');
  await expect(page.getByRole('heading').first()).toBeVisible();
  const session = await page.context().newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const times: number[] = [];
  for (let at = 0; at < 30; at++) {
    const turned = await turnPage(page);
    if (turned) {
      times.push(turned.time);
      console.log(turned.title, Math.round(turned.time));
    }
  }
  const median = times.sort((a, b) => a - b)[times.length >> 1] ?? NaN;
  expect(median).toBeLessThan(100);
});
