/*
 * Compares how soon a tab responds after navigation when the diary is empty, or holds five or
 * twenty years. A script added to each visitor's page presses the tab by itself and leaves its
 * figures as data attributes on the root element, where start and longestTask read them. The
 * visitors take turns in each round, so that a busy machine affects them alike. The medians are
 * then compared with that of the empty diary, and the longest later task with the limit from the
 * reference workload.
 */
import { type Browser, type Page } from '@playwright/test';
import { expect, test } from '../e2e/fixtures';
import { seedStore } from '../e2e/storedState';
import { createDiaryHistory } from '../diaryHistory';
import { getLongTaskLimit } from './reference';

const ROUNDS = 15;
/**
 * In days: 5 × 365. Four times as many, 7300, make the twenty years.
 */
const FIVE_YEARS = 1825;

/**
 * Sorts the given array in place. Of 15 values it takes index 7, the middle one; an empty array
 * gives NaN.
 */
const median = (values: number[]) => values.sort((a, b) => a - b)[values.length >> 1] ?? NaN;

/**
 * Presses a tab as soon as it is rendered. Records the time until it responds, and the longest task
 * from two seconds later.
 */
function pressTabOnceRendered() {
  // Looks the root element up on each use, because this script runs before the markup is parsed.
  const notes = () => document.documentElement.dataset;
  const tabObserver = new MutationObserver(() => {
    const tab = document.querySelector<HTMLElement>('[role=tab][aria-selected=false]:nth-child(2)');
    if (!tab) return;
    // Stops before the click, since later changes to the page would press the tab again.
    tabObserver.disconnect();
    const responseObserver = new MutationObserver(() => {
      responseObserver.disconnect();
      // performance.now() counts from the start of the navigation, so this is already the whole
      // waiting time.
      notes().answered = String(performance.now());
    });
    // Observes before clicking, so that a response within the click itself isn't missed.
    responseObserver.observe(tab, { attributes: true, attributeFilter: ['aria-selected'] });
    tab.click();
  });
  tabObserver.observe(document, { childList: true, subtree: true });
  new PerformanceObserver(list => {
    for (const { startTime, duration } of list.getEntries()) {
      // Until the tab has answered, this compares with NaN and is false. After an answer at 1200
      // ms, tasks count if they start later than 3200 ms.
      const isAfterStart = startTime > Number(notes().answered) + 2000;
      if (isAfterStart) notes().longest = String(Math.max(duration, Number(notes().longest ?? 0)));
    }
  }).observe({ type: 'longtask' });
}

/** Opens a browser with stored data and without a cache. */
async function openVisitor(browser: Browser, baseURL: string, slices: Record<string, unknown>) {
  const context = await browser.newContext({ baseURL });
  const page = await context.newPage();
  const userProperties = { isFastingOnboardingCompleted: true, mainScreenWasVisited: true };
  await seedStore(page, { ...slices, userProperties });
  // Added after seeding, so it runs on the navigations that follow.
  await page.addInitScript(pressTabOnceRendered);
  const session = await context.newCDPSession(page);
  await session.send('Network.setCacheDisabled', { cacheDisabled: true });
  return page;
}

async function start(page: Page) {
  await page.goto('/');
  const answered = await page.waitForFunction(() => document.documentElement.dataset.answered);
  return Number(await answered.jsonValue());
}

const longestTask = (page: Page) =>
  page.evaluate(() => Number(document.documentElement.dataset.longest ?? 0));

test('years of data hardly delay the start', async ({ browser, server }) => {
  test.setTimeout(900_000);
  const past = {
    'an empty diary': { root: 'app' },
    'five years of diary': createDiaryHistory(),
    'twenty years of diary': createDiaryHistory(4 * FIVE_YEARS),
  };
  const visitors: { name: string; page: Page; times: number[] }[] = [];
  for (const [name, slices] of Object.entries(past)) {
    visitors.push({ name, page: await openVisitor(browser, server.address, slices), times: [] });
  }
  for (let round = 0; round < ROUNDS; round++) {
    for (const { page, times } of visitors) {
      times.push(await start(page));
      // Close the app, so that it doesn't slow down the others.
      await page.goto('/seed-store');
    }
  }
  // Relies on the order of the keys in `past`: the empty diary comes first, then five and twenty
  // years.
  const [empty = NaN, ...full] = visitors.map(({ times }) => median(times));
  for (const { name, times } of visitors) {
    console.log(`Start until a tab answers, with ${name}: ${Math.round(median(times))} ms`);
  }
  // This page was left on /seed-store, so the app doesn't compete with the reference workload.
  const limit = await getLongTaskLimit(visitors[0]!.page);
  const longest: number[] = [];
  for (const { name, page } of visitors) {
    await start(page);
    // The log may be compacted after the start.
    await page.waitForTimeout(10_000);
    const duration = await longestTask(page);
    console.log(`Longest task after the start, with ${name}: ${duration || 'under 50'} ms`);
    longest.push(duration);
  }
  expect(Math.max(...longest)).toBeLessThan(limit);
  const [five = NaN, twenty = NaN] = full;
  // If the empty diary takes 800 ms, five years must stay under 1000 ms and twenty years under
  // 1200 ms.
  expect(five / empty).toBeLessThan(1.25);
  expect(twenty / empty).toBeLessThan(1.5);
});
