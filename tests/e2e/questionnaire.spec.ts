/*
 * Walks through the onboarding by keyboard or with clicks, and checks its pages, its history and
 * the calorie goal that comes out at the end. A page change is recognised by the text of the first
 * heading, so steps wait for that text to change or to match. Small functions run in the browser,
 * look at the focus and the `aria` attributes, and tell the keyboard walk what to press next.
 * Tests that use `waitUntilPressable` or sit through a timed page install the fake clock before
 * they open the app, because both advance that clock.
 */
import { type Locator, type Page } from '@playwright/test';
import { accessibility } from '@/app/locales/ar/accessibility';
import { expect, test } from './fixtures';
import { seedStore } from './storedState';

// A Wednesday: on weekends, the goal can be higher.
const NOW = '2026-03-18T10:00:00';
// Without the page on health data, which browsers don't have, and the one on weekends, because this
// user's goal is the same every day.
const PAGE_COUNT = 48;

const heading = (page: Page) => page.getByRole('heading').first();

/** Whether the first answer is focused, or the large button below if nothing is left to answer. */
const isAtNextStep = (page: Page) =>
  page.evaluate(() => {
    const focused = document.activeElement;
    // In a dialog, the first focused button counts as the next step, whatever the state of the
    // answers on the page behind it.
    if (focused?.closest('[role=dialog], [role=alertdialog]')) return focused.tagName === 'BUTTON';
    // The next page is rendered before it is visible.
    const answers = [...document.querySelectorAll('[aria-pressed]')].filter(answer =>
      answer.checkVisibility(),
    );
    // `some` is false for an empty list. Without the check of the length, a page that has just a
    // button would count as unanswered, and its button would never be accepted.
    const isUnanswered =
      answers.length > 0 && !answers.some(answer => answer.ariaPressed === 'true');
    if (isUnanswered) return !!focused?.hasAttribute('aria-pressed');
    // Once something is selected, further answers are skipped, so that the walk doesn't change its
    // choice on the way to the button.
    if (!focused?.matches('button:not([aria-pressed])')) return false;
    // The position and size rule out small buttons and those near the top. At the configured
    // viewport height of 844, the top edge must be below 422.
    const { top, height } = focused.getBoundingClientRect();
    return top > innerHeight / 2 && height >= 60;
  });

/** Whether the page waits for its button. Others disable their answers and open the next page. */
const isAnsweredAndWaiting = (page: Page) =>
  page.evaluate(() => {
    // The filter is repeated because a function passed to `evaluate` is serialised and can't call
    // helpers of this module.
    const answers = [...document.querySelectorAll('[aria-pressed]')].filter(answer =>
      answer.checkVisibility(),
    );
    // A page without answers gives false here, so its button isn't pressed a second time.
    const isAnswered = answers.some(answer => answer.ariaPressed === 'true');
    return isAnswered && !answers.some(answer => answer.ariaDisabled === 'true');
  });

/** A page ignores presses right after it appears, which may be part of a double tap. */
const waitUntilPressable = (page: Page) => page.clock.runFor(400);

/**
 * Expects a next step that Tab can reach. The loop has no limit of its own, so a step that can't
 * be reached ends in the timeout of the test.
 */
async function pressNextStep(page: Page) {
  await waitUntilPressable(page);
  // Tab comes before the check because the focus may still be on the answer that was just pressed.
  do await page.keyboard.press('Tab');
  while (!(await isAtNextStep(page)));
  await page.keyboard.press('Enter');
}

test('the onboarding can be completed by keyboard with the first answer of each page', async ({
  page,
}) => {
  test.setTimeout(300_000);
  await page.clock.install({ time: NOW });
  await page.goto('/');
  const tabs = page.getByRole('tablist');

  const notice = page.getByRole('dialog').or(page.getByRole('alertdialog'));

  let title = '';
  let pageCount = 0;
  for (;;) {
    // Waits for the page to change after the previous round. Two pages in a row with the same
    // title would stall here.
    await expect(heading(page)).not.toHaveText(title);
    // The tab bar belongs to the home screen. Leaving the loop before the count goes up keeps that
    // screen out of `pageCount`.
    if (await tabs.isVisible()) break;
    title = (await heading(page).textContent()) ?? '';
    pageCount++;
    // This page continues by itself when its timers have run, so no key is pressed.
    if (title === 'Tailoring your program') {
      await page.clock.runFor(7000);
      continue;
    }
    // A notice covers the page and takes a step of its own before the page can be answered.
    if (await notice.isVisible()) await pressNextStep(page);
    await pressNextStep(page);
    if (await isAnsweredAndWaiting(page)) await pressNextStep(page);
  }

  expect(pageCount).toBe(PAGE_COUNT);
  // 27 years, 180 cm, 75 kg: 1,745 kcal at rest, times 1.375, without a deficit after an eating
  // disorder.
  await expect(page.getByText('Goal: 2 399 kcal')).toBeVisible();
  // These match 30, 45 and 25% of 2,399 kcal at 4, 4 and 9 kcal per gram: 179.9, 269.9 and 66.6 g
  // before rounding.
  for (const grams of ['/ 180 g', '/ 270 g', '/ 67 g']) {
    await expect(page.getByText(grams)).toBeVisible();
  }
});

test('choosing Arabic changes the layout direction and all pages immediately', async ({ page }) => {
  await page.goto('/');
  const language = page.getByRole('button', { name: /^Current language/ });
  // Waits until the next page is rendered, which then has to change its language, too.
  await expect(page.getByRole('button', { name: 'Female', includeHidden: true })).toBeAttached();
  await language.click();
  await page.getByRole('button', { name: 'العربية' }).click();
  await page.getByRole('button', { name: 'رائع!' }).click();
  await expect(page.getByRole('button', { name: 'أنثى' })).toBeVisible();
  // `boundingBox` gives null for an invisible element. The fallback to 0 then fails the comparison
  // below instead of throwing here.
  const { x = 0 } =
    (await page.getByRole('button', { name: accessibility.backButtonLabel }).boundingBox()) ?? {};
  // In a window 390 pixels wide, this puts the back button at the right edge, where a
  // right-to-left layout starts.
  expect(x).toBeGreaterThan(300);
});

test('after a reload, the onboarding restores its page, answers and history', async ({ page }) => {
  await page.clock.install({ time: NOW });
  await page.goto('/');
  const answer = async (name: string | RegExp) => {
    await waitUntilPressable(page);
    await page.getByRole('button', { name }).click();
  };
  await answer("That's Good!");
  await answer('Female');
  await answer('Mostly sitting');
  const workouts = 'How often do you do workouts?';
  await expect(heading(page)).toHaveText(workouts);

  await page.reload();
  await expect(heading(page)).toHaveText(workouts);
  await waitUntilPressable(page);
  // The entry from before the reload must still exist in the browser's history and lead to the
  // previous page with its answer selected.
  await page.goBack();
  await expect(page.getByRole('button', { name: 'Mostly sitting' })).toHaveAttribute(
    'aria-pressed',
    'true',
  );
  await answer('Back');
  await expect(heading(page)).toHaveText('Choose your gender');
});

test('in a new tab, the history of the onboarding ends at its first page', async ({
  page,
  context,
}) => {
  const press = async (tab: Page, name: string, title: string) => {
    await waitUntilPressable(tab);
    await tab.getByRole('button', { name }).click();
    await expect(heading(tab)).toHaveText(title);
  };
  const [intro, gender, activity] = [
    'Dovu Nutrition Tracker',
    'Choose your gender',
    'How active is your typical day?',
  ];
  await page.clock.install({ time: NOW });
  await page.goto('/');
  await press(page, "That's Good!", gender);
  await press(page, 'Female', activity);
  await press(page, 'Mostly sitting', 'How often do you do workouts?');
  await page.close();

  // A tab of the same context shares the stored state but starts with an empty browser history.
  // The pages behind the current one therefore have to come from what the app has stored.
  const next = await context.newPage();
  await next.clock.install({ time: NOW });
  await next.goto('/');
  await press(next, 'Back', activity);
  await press(next, 'Back', gender);
  await press(next, 'Back', intro);
});

test('a user with answers from the web questionnaire signs in and answers the remaining questions, and the browser’s back button returns to them', async ({
  page,
  server,
}) => {
  await page.clock.install({ time: NOW });
  await page.goto('/');
  await page.getByText('Sign In').click();
  await page.getByRole('textbox').fill('dora@example.com');
  await page.getByRole('button', { name: 'Continue' }).click();
  // The code exists only after the server has handled the request, so it is polled before it is
  // filled in.
  await expect.poll(() => server.readCode('dora@example.com')).not.toBe('');
  await page.getByRole('textbox').fill(server.readCode('dora@example.com'));

  await expect(heading(page)).toContainText('You');
  const press = async (name: string) => {
    const button = page.getByRole('button', { name, exact: true });
    await expect(button).toBeVisible();
    await waitUntilPressable(page);
    await button.click();
  };
  await press('Next');
  await press('Lose Weight');
  const speedSlider = page.getByRole('slider');
  // The maximum tells which goal is in effect: 1.5 for losing weight, 0.8 for gaining it. Seeing
  // 1.5 again after the reload shows that the choice was kept.
  await expect(speedSlider).toHaveAttribute('aria-valuemax', '1.5');
  await page.reload();
  await expect(speedSlider).toHaveAttribute('aria-valuemax', '1.5');

  await waitUntilPressable(page);
  await page.goBack();
  await expect(heading(page)).toHaveText('What’s your main goal?');
  await press('Gain Weight');
  await expect(speedSlider).toHaveAttribute('aria-valuemax', '0.8');
  // The back buttons of the app and the browser lead through the same pages.
  await press('Back');
  await expect(heading(page)).toHaveText('What’s your main goal?');
  await waitUntilPressable(page);
  await page.goBack();
  await expect(heading(page)).toContainText('You');
  await press('Next');
  await press('Gain Weight');
  await press('Next');
  await press('Allow Notifications');
  await expect(heading(page)).toHaveText('Tailoring your program');
  await page.clock.runFor(7000);
  await press("Let's Get Started!");
  // 1,290 kcal at rest, times 1.65, plus 550 for half a kilogram per week.
  await expect(page.getByText('Goal: 2 679 kcal')).toBeVisible();
});

test('the short onboarding waits for a button after each answer, and results in a calorie goal', async ({
  page,
}) => {
  await page.clock.install({ time: NOW });
  // Must run before the app opens, so that the experiment group is known from the first page on.
  // The constant is declared further down, which works because the test runs after the whole
  // module has been evaluated.
  await seedStore(page, {
    abTesting: {
      ids: [SHORT_VERSION_EXPERIMENT.id],
      entities: { [SHORT_VERSION_EXPERIMENT.id]: SHORT_VERSION_EXPERIMENT },
    },
  });
  await page.goto('/');
  const next = page.getByRole('button', { name: 'Next', exact: true });
  // Reads the title before the click, since afterwards it might already be that of the next page.
  const continueWith = async (button: Locator) => {
    const title = (await heading(page).textContent()) ?? '';
    await waitUntilPressable(page);
    await button.click();
    await expect(heading(page)).not.toHaveText(title);
  };

  await continueWith(page.getByRole('button', { name: 'Get Started' }));
  // The answer can be changed until “Next” is pressed.
  await page.getByRole('button', { name: 'Male', exact: true }).click();
  // “Female” replaces the “Male” chosen above, which needed `exact` because names otherwise match
  // as substrings. If “Male” had stayed, the same formula would give 1,482.5 × 1.65 + 550 = 2,996
  // kcal.
  for (const answer of SHORT_ANSWERS) {
    if (answer) await page.getByRole('button', { name: answer }).click();
    await continueWith(next);
  }
  await continueWith(page.getByRole('button', { name: 'Allow Notifications' }));
  await page.clock.runFor(10_000);
  await continueWith(page.getByRole('button', { name: "Let's Get Started!" }));
  await continueWith(next);
  // This question has no default, so the button stays disabled until an answer is chosen.
  await expect(next).toBeDisabled();
  await page.getByRole('button', { name: 'No, I’d rather not' }).click();
  await continueWith(next);
  // 27 years, 170 cm, 55 kg: 1,316.5 kcal at rest, times 1.65, plus 550 for half a kilogram per
  // week.
  await expect(page.getByText('Goal: 2 722 kcal')).toBeVisible();
});

/** Answers by page. An empty string accepts the default. */
const SHORT_ANSWERS = [
  ...['Female', 'Gain Weight', '', 'Metric', '', '', '', '', 'Moderately active', ''],
  ...['1-3 sessions', 'Cardio & lifting', '', '', 'No, keep them separate', 'Balanced', ''],
];

const SHORT_VERSION_EXPERIMENT = {
  id: '[300] Onboarding Short Version',
  group: 'Test1_Onboarding_Short',
  lastRemoteConfigValue: '',
};
