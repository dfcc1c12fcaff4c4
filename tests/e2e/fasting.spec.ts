/*
 * Drives the fasting tab in a browser and checks both the shown texts and the state the app has
 * stored. Apart from the introduction test, the tests begin with openFast, which sets the page's
 * clock and seeds a running fast before the app loads. They then end or change that fast through
 * the interface and use readFasts to compare the stored status and records. Stored values are
 * mostly polled, because they can lag behind the screen.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { openScreen } from './appDriver';
import { readStore, seedStore } from './storedState';

const HOUR_MS = 3_600_000;
/**
 * Has no offset, so it is noon in the time zone of the test process. The test with a fixed time
 * zone passes its own UTC time instead.
 */
const NOW = new Date('2026-03-18T12:00:00');

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/** Opens the fasting tab with a fast that has run for the given hours. */
async function openFast(page: Page, hours: number, now = NOW) {
  // Real fasts don't start at full minutes.
  const startDate = now.getTime() - hours * HOUR_MS - 17_345;
  // The clock and the store have to be prepared before the page loads, so that the app starts with
  // this time and this fast.
  await page.clock.install({ time: now });
  // The planned end is 16 hours after the start, however long the fast has run: with 14 hours, two
  // remain, and with 17, it ended an hour ago.
  await seedStore(page, {
    root: 'app',
    userProperties: { isFastingOnboardingCompleted: true, mainScreenWasVisited: true },
    fasting: {
      modeKey: '16:8',
      status: 'fasting',
      timerMode: 'countdown',
      startDate,
      plannedEndDate: startDate + 16 * HOUR_MS,
    },
  });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Fasting' }).click();
  await expect(button(page, 'End fast')).toBeVisible();
  // Callers need the exact start, including the odd seconds, to calculate expected times.
  return startDate;
}

async function readFasts(page: Page) {
  const { fasting, fastingHistory } = (await readStore(page)) as {
    fasting: { status: string; startDate: number; plannedEndDate: number };
    fastingHistory?: {
      entities: Record<string, { fastingEndDate: number; fastingDuration: number }>;
    };
  };
  // A store without a history gives an empty list, so tests can expect no records before the first
  // one is written.
  return { fasting, records: Object.values(fastingHistory?.entities ?? {}) };
}

test('the introduction leads to a first plan, and the button starts a fast', async ({ page }) => {
  await page.clock.install({ time: NOW });
  await seedStore(page, { root: 'app', userProperties: { mainScreenWasVisited: true } });
  await page.goto('/');
  await page.getByRole('tab', { name: 'Fasting' }).click();
  for (const title of ['Fasting is all about', 'Fasting period stages']) {
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    // Runs the page's timers for half a second, so the button isn't pressed at the moment the
    // heading appears.
    await page.clock.runFor(500);
    await button(page, 'Next').click();
  }
  await page.clock.runFor(500);
  await page.getByRole('button', { name: '14:10' }).click();
  await expect(page.getByRole('heading', { name: 'Your fasting schedule' })).toBeVisible();
  await page.clock.runFor(500);
  await button(page, 'Continue').click();

  await expect(button(page, 'Plan 14:10')).toBeVisible();
  await page.clock.runFor(1000);
  await button(page, 'Start fast').click();
  await button(page, 'Got it').click();
  await button(page, /^Today at/).click();
  await expect(button(page, 'End fast')).toBeVisible();
  // Polls, because the button can change before the new status is stored.
  await expect.poll(async () => (await readFasts(page)).fasting.status).toBe('fasting');
});

test('a fast of a few hours isn’t recorded', async ({ page }) => {
  await openFast(page, 3);
  await button(page, 'End fast').click();
  await button(page, 'Continue fast').click();
  await expect(page.getByRole('dialog')).toBeHidden();
  await button(page, 'End fast').click();
  // The second click of a hasty user must not start another fast or bring the cancelled one back.
  await button(page, 'Cancel this fast').dblclick();
  await expect(button(page, 'Start fast')).toBeVisible();
  await expect
    .poll(() => readFasts(page))
    .toMatchObject({
      fasting: { status: 'eating' },
      records: [],
    });
  // The next fast can start even if the clock was set back.
  await page.clock.setSystemTime(NOW.getTime() - HOUR_MS);
  // Changing the system time fires no timers, so they get a second to run with the earlier time.
  await page.clock.runFor(1000);
  await button(page, 'Start fast').click();
  await expect(button(page, 'Got it')).toBeVisible();
});

test('stopping the tracker during a fast records it', async ({ page }) => {
  await openFast(page, 14);
  await openScreen(page, 'trivelon.settings');
  await button(page, 'Stop Fasting Tracker').click();
  // Names match as substrings, so outside the dialog this could also find “Stop Fasting Tracker”.
  await page.getByRole('dialog').getByRole('button', { name: 'Stop' }).click();
  // The list must have the same length to match, so this expects exactly one record with any
  // content.
  await expect
    .poll(() => readFasts(page))
    .toMatchObject({ fasting: { status: 'eating' }, records: [{}] });
});

test('a fast of 49 hours can be ended now, and a new plan changes the end of the next fast', async ({
  page,
}) => {
  await openFast(page, 49);
  await button(page, 'End fast').click();
  await expect(page.getByText('for the past 49 hours?')).toBeVisible();
  await button(page, 'Yes').dblclick();
  // Not “Great!”, because fasts over 48 hours need medical supervision.
  await button(page, 'Continue').click();
  // The next fast continues while the app is closed.
  await button(page, 'Start fast').click();
  await button(page, 'Got it').click();
  await button(page, /^Today at/).click();
  await expect(button(page, 'End fast')).toBeVisible();
  // The reload below discards whatever only the page holds, so the new fast has to be stored
  // first.
  await expect.poll(async () => (await readFasts(page)).fasting.status).toBe('fasting');
  // One hour more than the 16 planned, which leads to the extra time expected below.
  await page.clock.fastForward('17:00:00');
  await page.reload();
  await page.getByRole('tab', { name: 'Fasting' }).click();
  await expect(page.getByText('Extra fasting time')).toBeVisible();

  // Another plan changes the end of the running fast.
  await button(page, 'Plan 16:8').click();
  // After 17 of now 20 hours, the fast is no longer over its plan, and about three hours remain.
  await page.getByRole('radio', { name: '20:4' }).click();
  await page.getByRole('button', { name: 'Back' }).click();
  await expect(page.getByText('Your fast ends in')).toBeVisible();
  const { fasting } = await readFasts(page);
  expect(fasting.plannedEndDate - fasting.startDate).toBe(20 * HOUR_MS);

  await button(page, 'End fast').click();
  // The button that opened the dialog has the same name, so the last match is the one that
  // confirms.
  await button(page, 'End fast').last().click();
  await button(page, 'Great!').click();
  // The fast of 49 hours and the one of 17 hours.
  await expect.poll(async () => (await readFasts(page)).records).toHaveLength(2);
});

test('the eating window starts at the corrected end of a fast', async ({ page }) => {
  // Ends an hour after its plan. Moved back by one hour, the end is 11:00, so eight hours of
  // eating last until 19:00.
  await openFast(page, 17);
  await button(page, 'End fast').click();
  await button(page, 'Change end time').click();
  // One hour earlier
  await page.getByRole('slider').nth(1).press('ArrowDown');
  await page.clock.runFor(1000);
  await button(page, 'Record fast').click();
  await expect(page.getByText('8h eating, until 19:00')).toBeVisible();
  // The difference of 0 means that the eating window starts exactly when the record ends. The
  // duration is 16 hours and the 17 seconds from openFast, hence the tolerance.
  await expect
    .poll(async () => {
      const { fasting, records } = await readFasts(page);
      return [fasting.startDate - records[0]!.fastingEndDate, records[0]!.fastingDuration];
    })
    // Within 500 seconds
    .toEqual([0, expect.closeTo(16 * HOUR_MS, -6)]);
});

test('a forgotten fast of two weeks can be ended in the past', async ({ page }) => {
  // 14 days of 24 hours and 16 more are the 352 hours in the question.
  const startDate = await openFast(page, 14 * 24 + 16);
  await button(page, 'End fast').click();
  await expect(page.getByText('for the past 352 hours?')).toBeVisible();
  await button(page, 'Change end time').click();
  // Moves the day to the first one offered, which puts the end at the start of the fast.
  await page.getByRole('slider').first().press('Home');
  await page.clock.runFor(1000);
  // A fast can't end when it started.
  await button(page, 'Record fast').click();
  // The question is still open, so the fast of no length was refused.
  await expect(page.getByRole('heading', { name: 'When did your fast end?' })).toBeVisible();
  // One day later, at the same time
  await page.getByRole('slider').first().press('ArrowUp');
  await page.clock.runFor(1000);
  await button(page, 'Record fast').dblclick();

  await expect(page.getByRole('heading', { name: 'Total Fasting Time' })).toBeVisible();
  await button(page, 'Great!').click();
  // Exact values are possible here, because the end was set to the start plus one day and doesn't
  // depend on the current time.
  await expect
    .poll(() => readFasts(page))
    .toMatchObject({
      fasting: { status: 'eating', startDate: startDate + 24 * HOUR_MS },
      records: [{ fastingDuration: 24 * HOUR_MS }],
    });
});

test.describe('when daylight saving time starts', () => {
  test.use({ timezoneId: 'Europe/Berlin' });

  test('a fast counts the hours that have really passed', async ({ page }) => {
    // 11:00 UTC is 13:00 in summer time. 16 hours earlier it was 20:00 in winter time, and the
    // extra seconds make it 19:59. The shown times are 17 hours apart, though only 16 have passed.
    await openFast(page, 16, new Date('2026-03-29T11:00:00Z'));
    await button(page, 'End fast').click();
    await expect(page.getByText('28 Mar, 19:59 → 29 Mar, 13:00').last()).toBeVisible();
    await button(page, 'Great!').click();
    // A precision of -6 allows 500 seconds, which covers the extra seconds but not an hour gained
    // from the clock change.
    await expect
      .poll(async () => (await readFasts(page)).records)
      .toMatchObject([{ fastingDuration: expect.closeTo(16 * HOUR_MS, -6) }]);
  });
});

test('confirming the end of a fast that ended in another tab doesn’t start a new one', async ({
  page,
  context,
}) => {
  await openFast(page, 12);
  // Pages of one context share their storage, so this tab loads the same fast.
  const otherTab = await context.newPage();
  await otherTab.goto('/');
  await otherTab.getByRole('tab', { name: 'Fasting' }).click();
  // Both dialogs are open before either is confirmed, which leaves the first tab with an outdated
  // question.
  for (const tab of [page, otherTab]) await button(tab, 'End fast').click();
  const endFast = (tab: Page) =>
    tab.getByRole('dialog').getByRole('button', { name: 'End fast' }).click();
  await endFast(otherTab);
  const readStatus = async () => (await readFasts(page)).fasting.status;
  await expect.poll(readStatus).toBe('eating');
  // Waits until the first tab has taken over the change behind its open dialog. Otherwise the
  // click below might still end a running fast.
  await expect(page.getByText('Start fast', { exact: true })).toBeVisible();

  await endFast(page);
  await expect(page.getByRole('dialog')).toBeHidden();
  await expect(button(page, 'Start fast')).toBeVisible();
  // A second record would mean that the same fast was recorded twice.
  expect((await readFasts(page)).records).toHaveLength(1);
  expect(await readStatus()).toBe('eating');
});
