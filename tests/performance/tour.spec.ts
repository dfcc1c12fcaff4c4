/*
 * Walks through the app's tabs and screens on a slowed processor, once with a month of data and
 * once with years of it. openStop runs inside the page and returns the opening time and the
 * longest task of one stop. tour repeats the stops twice per load and passes the figures to
 * keepBest, which keeps the lowest ones under a name such as "statistics, first". The test finally
 * divides them by the fastest reference workload and collects all violations before it fails.
 */
import { type Browser, type Page } from '@playwright/test';
import dayjs from 'dayjs';
import { type MealsDiaryState } from '@/app/state/meals/mealsDiary';
import { toMealRecord } from '@/app/state/meals/toMealRecord';
import { DATE_STRING_FORMAT } from '@/app/state/meals/types';
import { createDiaryHistory, createMeal } from '../diaryHistory';
import { expect, test } from '../e2e/fixtures';
import { seedStore } from '../e2e/storedState';
import { measureReference } from './reference';

const CPU_SLOWDOWN = 6;
const ROUNDS = 5;

/**
 * As multiples of the reference workload: opening a screen for the first and the second time, its
 * longest task, and the additional time with years of data.
 */
const LIMITS = { first: 4, second: 2, task: 3, years: 1 };

/** Allows for variation between runs. */
const TOLERANCE = 1.15;

/**
 * Is passed into the page as an argument, so its fields have to be plain data.
 */
interface Stop {
  name: string;
  /** A button to press, or a route to open. Without either, the page goes back. */
  press?: string;
  route?: [name: string, params?: object];
  /** A text that is visible once the screen has opened. */
  content: string;
  /** A text that appears later. Rendering it counts for the longest task. */
  result?: string;
}

/**
 * A function can't be passed into the page, so `leave` is kept apart from Stop and taken out
 * before openStop is called.
 */
interface Screen extends Stop {
  /** Closes the screen if going back doesn't. */
  leave?: (page: Page) => Promise<void>;
}

/** The label of the remaining calories, which is visible on Home. */
const HOME = 'Left';
/**
 * Serves as the name and the ID of the added meal, and as the label that the tour presses.
 */
const MEAL = 'Soup';

/**
 * Ends with Home, where the screens below are opened from.
 */
const TABS: Stop[] = [
  { name: 'fasting', press: 'Fasting', content: 'Fasting' },
  { name: 'weight', press: 'Weight', content: 'Weight' },
  { name: 'wellness', press: 'Wellness', content: 'Water Intake' },
  { name: 'Home', press: 'Home', content: HOME },
];

const SCREENS: Screen[] = [
  { name: 'the plan', route: ['trivelon.mealPlan'], content: 'Breakfast' },
  { name: 'statistics', route: ['trivelon.statistics'], content: 'Statistics' },
  { name: 'settings', route: ['trivelon.settings'], content: 'App Settings' },
  { name: 'water', route: ['trivelon.wellness.waterLog'], content: 'Your Daily Goal' },
  { name: 'logging a weight', route: ['trivelon.logWeight'], content: 'Weight Tracker' },
  { name: 'a logged meal', press: MEAL, content: 'Ingredients' },
  {
    name: 'the calendar',
    press: 'Today, ',
    // Monday
    content: 'M',
    leave: page => page.keyboard.press('Escape'),
  },
  {
    name: 'a described meal',
    route: ['trivelon.meal', { mode: 'analyze', userDescription: '200 g rice and 100 g chicken' }],
    content: "Please don't close app or lock your device",
    result: 'Log Food',
    leave: async page => {
      await page.getByRole('button', { name: 'Close' }).click();
      await page.getByRole('button', { name: 'Discard' }).click();
    },
  },
];

/**
 * Opens a screen. Measures the time until it is visible, and the longest task until the page is
 * idle.
 */
const openStop = (page: Page, stop: Stop) =>
  page.evaluate(async ({ name, press, route, content, result }) => {
    // The helpers are defined in here because the function runs in the browser, where nothing else
    // of this module exists.
    const frame = () => new Promise(requestAnimationFrame);
    const pause = (ms: number) => new Promise(done => setTimeout(done, ms));
    /** The page is idle when there were no long tasks for this time. */
    const quiet = 600;
    // An element counts as seen if the front element at its centre is itself, its child or its
    // ancestor. This rules out content that is covered by another screen or lies outside the
    // window.
    const isSeen = (element: HTMLElement) => {
      const { x, y, width, height } = element.getBoundingClientRect();
      const front = document
        .elementsFromPoint(x + width / 2, y + height / 2)
        // Ignore the invisible overlay that blocks double taps.
        .find(each => !each.matches('[aria-hidden=true]:empty'));
      return !!front && (front.contains(element) || element.contains(front));
    };
    const isOpen = (text: string) => {
      // Compares the whole text, not a part of it. The labels of tabs are left out, since
      // "Fasting" in the tab bar is visible before its screen opens. The double quotes allow an
      // apostrophe in the text.
      const path = `//*[normalize-space(text())="${text}"][not(ancestor::*[@role="tab"])]`;
      const found = document.evaluate(path, document, null, XPathResult.ORDERED_NODE_SNAPSHOT_TYPE);
      return Array.from({ length: found.snapshotLength }, (_, index) =>
        found.snapshotItem(index),
      ).some(each => isSeen(each as HTMLElement));
    };
    const start = performance.now();
    let longest = 0;
    let last = start;
    const observer = new PerformanceObserver(list =>
      list.getEntries().forEach(({ startTime, duration }) => {
        longest = Math.max(longest, duration);
        // Remembers when the latest long task ended, from which the quiet time is counted.
        last = startTime + duration;
      }),
    );
    observer.observe({ type: 'longtask' });
    if (press) {
      const buttons = document.querySelectorAll<HTMLElement>('[role=tab], [role=button], button');
      const labels = [...buttons].map(each => each.ariaLabel ?? each.textContent);
      const found = labels.indexOf(press);
      // Prefers an exact label and otherwise takes the first that starts with the text, so "Today,
      // " finds "Today, 15 May". If nothing matches, nothing is pressed and the wait below ends in
      // an error.
      buttons[found < 0 ? labels.findIndex(label => label.startsWith(press)) : found]?.click();
    } else if (route) {
      globalThis.__dovu?.navigate?.(...route);
    } else {
      history.back();
    }
    // The press takes effect in the next frame.
    await frame();
    while (!isOpen(content)) {
      if (performance.now() - start > 10_000) throw new Error(`Nothing is seen of ${name}`);
      await frame();
    }
    // Taken before waiting for the result, so that a slow result affects the longest task but not
    // the opening time.
    const opened = performance.now();
    while (result && !isOpen(result)) await pause(50);
    // Counts the quiet time from now at the earliest. If a long task then ends 400 ms later, the
    // wait lasts until 1000 ms.
    last = Math.max(last, performance.now());
    while (performance.now() - last < quiet) await pause(50);
    observer.disconnect();
    return { time: opened - start, task: longest };
  }, stop);

/** Adds a meal of today, which the tour opens. */
function withSoup(diary?: Pick<MealsDiaryState, 'ids' | 'entities'>) {
  // Uses the current day, since the tour looks for the meal on Home right after the start. Without
  // a diary, the result holds just this day.
  const date = dayjs().format(DATE_STRING_FORMAT);
  const meal = toMealRecord({ ...createMeal(`${date} 08:00:00`), name: MEAL }, MEAL);
  const day = { date, meals: [meal], macrosTotal: meal.macrosTotal, kcalNorm: 2000 };
  return { ids: [...(diary?.ids ?? []), date], entities: { ...diary?.entities, [date]: day } };
}

async function openVisitor(
  browser: Browser,
  baseURL: string,
  { mealsDiary, ...slices }: Partial<ReturnType<typeof createDiaryHistory>>,
) {
  // A context of its own keeps this visitor's stored data apart from the other's. The window has
  // the size of a phone.
  const context = await browser.newContext({ baseURL, viewport: { width: 390, height: 844 } });
  const page = await context.newPage();
  const userProperties = {
    calorieNorm: 2000,
    isFastingOnboardingCompleted: true,
    mainScreenWasVisited: true,
    goodPhotoModalWasShown: true,
  };
  await seedStore(page, { ...slices, mealsDiary: withSoup(mealsDiary), userProperties });
  return page;
}

type Measured = Map<string, { time: number; task: number }>;

/** Keeps the best of several rounds, since other programs are running. */
function keepBest(
  measured: Measured,
  name: string,
  { time, task }: { time: number; task: number },
) {
  // Time and task are minimised separately: 900 and 200 ms, then 700 and 260 ms, give 700 and 200
  // ms. Infinity lets the first measurement win.
  const best = measured.get(name) ?? { time: Infinity, task: Infinity };
  measured.set(name, { time: Math.min(best.time, time), task: Math.min(best.task, task) });
}

async function tour(page: Page, measured: Measured, references: number[]) {
  // Loading the app again makes the first openings of this round real first openings.
  await page.goto('/');
  await expect(page.getByRole('tablist')).toBeVisible();
  // Wait for background work after the start, which other tests measure.
  await page.waitForTimeout(8000);
  const session = await page.context().newCDPSession(page);
  // Slows the processor only now, so that the start and its background work finish at full speed.
  await session.send('Emulation.setCPUThrottlingRate', { rate: CPU_SLOWDOWN });
  for (const time of ['first', 'second']) {
    // Measured under the same throttling as the stops, because the limits are multiples of it.
    references.push(await measureReference(page));
    for (const stop of TABS)
      keepBest(measured, `${stop.name}, ${time}`, await openStop(page, stop));
    for (const { leave, ...stop } of SCREENS) {
      keepBest(measured, `${stop.name}, ${time}`, await openStop(page, stop));
      // These screens are closed by their own steps, and the way back isn't measured. The pause
      // lets the closing finish before the next stop is timed.
      if (leave) {
        await leave(page);
        await page.waitForTimeout(700);
        continue;
      }
      // Has neither a button nor a route, so openStop goes back in the history and waits for Home.
      const back = await openStop(page, { name: `Home after ${stop.name}`, content: HOME });
      keepBest(measured, `back from ${stop.name}, ${time}`, back);
    }
  }
  // Restores the speed, as the same page loads the app again in the next round.
  await session.send('Emulation.setCPUThrottlingRate', { rate: 1 });
}

test('a slow phone responds quickly, even with years of data', async ({ browser, server }) => {
  test.setTimeout(900_000);
  const month: Measured = new Map();
  const years: Measured = new Map();
  const visitors = [
    { measured: month, page: await openVisitor(browser, server.address, createDiaryHistory(30)) },
    { measured: years, page: await openVisitor(browser, server.address, createDiaryHistory()) },
  ];
  const references: number[] = [];
  for (let round = 0; round < ROUNDS; round++) {
    for (const { page, measured } of visitors) await tour(page, measured, references);
  }
  // Takes the best value, just as keepBest does for the stops.
  const reference = Math.min(...references);
  console.log(`The reference workload takes ${Math.round(reference)} ms`);
  const faults: string[] = [];
  for (const [name, { time, task }] of month) {
    const withYears = years.get(name) ?? { time: NaN, task: NaN };
    // With a reference of 50 ms, an opening of 210 ms becomes 4.2.
    const figures = [time, withYears.time, task, withYears.task].map(figure => figure / reference);
    console.log(name.padEnd(36), ...figures.map(figure => figure.toFixed(1).padStart(6)));
    const [opening = NaN, openingWithYears = NaN, longestTask = NaN] = figures;
    // With the tolerance, a first opening may take 4 × 1.15 = 4.6 references and a second one 2.3.
    // The names end in "first" or "second", as tour writes them.
    const limit = name.endsWith('first') ? LIMITS.first : LIMITS.second;
    if (opening > limit * TOLERANCE) faults.push(`${name} takes ${opening.toFixed(1)} references`);
    if (longestTask > LIMITS.task * TOLERANCE) {
      faults.push(`${name} has a task of ${longestTask.toFixed(1)} references`);
    }
    // Compares a difference, not a ratio: 2.0 references with a month and 3.1 with years are a
    // fault, as 1.1 exceeds 1.
    if (openingWithYears - opening > LIMITS.years) faults.push(`${name} is slower with years`);
  }
  expect(faults).toEqual([]);
});
