/*
 * Checks that unsaved input survives a reload, stays with its own tab, and is only discarded once
 * the user agrees. The common path is to enter a draft, reload, and follow a link to the main
 * screen, which asks whether to leave. After "Discard", a further reload shows that the draft has
 * gone from storage and not just from the screen. The test with several tabs uses pages of one
 * context, which share their storage, and depends on the order in which they open and close.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { modeTab, openEntry, recognizeMeal } from './mealEntry';
import { getRoute, openApp, openLink, openScreen } from './appDriver';
import { readMeals, readStore } from './storedState';

/**
 * A string has to match the whole name of the button, while a regular expression may match a part.
 * Taking the first match avoids Playwright’s error for several matches.
 */
const press = (page: Page, name: string | RegExp) =>
  page
    .getByRole('button', { name, exact: typeof name === 'string' })
    .first()
    .click();

const descriptionField = (page: Page) => page.getByRole('textbox', { name: /DESCRIBE YOUR MEAL/ });

/** Opens the link of a reminder, and answers the confirmation. */
async function followReminder(page: Page, answer: string) {
  await openLink(page, 'main');
  const question = page.getByRole('dialog');
  await expect(question).toContainText('Leave without tracking?');
  await question.getByRole('button', { name: answer }).click();
  // Without this, a following call could find the dialog that is still closing.
  await expect(question).toBeHidden();
}

test('the draft of a description survives a reload, and a running analysis survives a reminder', async ({
  page,
  server,
}) => {
  await openEntry(page);
  await modeTab(page, 'Describe').click();
  await descriptionField(page).fill('200 g rice and');
  await page.reload();
  await expect(descriptionField(page)).toHaveValue('200 g rice and');
  // Keeping must leave the description open, as the next line edits it.
  await followReminder(page, 'Keep');
  await descriptionField(page).fill('200 g rice and 100 g chicken breast');

  // The delay leaves time for a reminder while the analysis is running. It applies to one request
  // only.
  await server.mockRecognition({ delayMs: 3000, times: 1 });
  await press(page, 'Continue');
  await expect(page.getByText('Analyzing')).toBeVisible();
  await followReminder(page, 'Keep');
  // The result still arrives, so the reminder didn’t cancel the analysis.
  await expect(page.getByRole('button', { name: 'Log Food' })).toBeVisible();

  await followReminder(page, 'Discard');
  await expect.poll(() => getRoute(page)).toBe('trivelon.main');
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
  // The discarded draft must not return with the reload.
  await expect(descriptionField(page)).toBeHidden();

  // The draft of an activity remains until its sheet is opened, even after several reloads.
  const activity = page.getByRole('textbox', { name: /Type of Exercise/ });
  await openScreen(page, 'trivelon.addActivity');
  await activity.fill('20 min');
  for (let reload = 0; reload < 2; reload++) {
    await page.reload();
    // Lets the app start completely before the next reload, so that each one really passes through
    // restoring.
    await expect(page.getByRole('tablist')).toBeVisible();
  }
  await openScreen(page, 'trivelon.addActivity');
  await expect(activity).toHaveValue('20 min');
});

test('each tab keeps its own drafts, a new tab restores those of a closed one, and clearing data deletes all', async ({
  page,
  context,
}) => {
  async function openTab() {
    const tab = await context.newPage();
    await tab.goto('/');
    return tab;
  }
  async function expectHomeScreen(tab: Page) {
    await expect(tab.getByRole('tablist')).toBeVisible();
    expect(await getRoute(tab)).toBe('trivelon.main');
  }
  await openEntry(page);
  await modeTab(page, 'Describe').click();
  await descriptionField(page).fill('200 g rice and');
  // The first tab is still open, so its draft isn’t available to this one.
  const otherTab = await openTab();
  await expectHomeScreen(otherTab);
  // Gives the second tab a draft of its own, which it must not exchange for that of the closed
  // tab.
  await recognizeMeal(otherTab);

  // From here on, the draft of the description belongs to no open tab.
  await page.close();
  // An impatient user: the first reload is interrupted.
  await otherTab.reload({ waitUntil: 'commit' });
  // The commit only means that the page has begun to load. Waiting for the first rendered element
  // makes the next reload interrupt the app while it starts.
  await otherTab.waitForFunction(() => document.querySelector('#root > *'));
  await otherTab.reload();
  // The interrupted start must not lose the draft of this tab, nor replace it with the
  // description.
  await expect(otherTab.getByRole('button', { name: 'Log Food' })).toBeVisible();
  const newTab = await openTab();
  await expect(descriptionField(newTab)).toHaveValue('200 g rice and');

  // The description is already in use by the tab before, so this one starts empty.
  const lastTab = await openTab();
  await expectHomeScreen(lastTab);
  // Leaves a draft without a tab, so that clearing has to delete this one as well as that of the
  // tab still open.
  await newTab.close();
  await openScreen(lastTab, 'trivelon.settings');
  await press(lastTab, 'Begin Again');
  await press(lastTab, 'Start Fresh');
  // The data is cleared in another tab, but this one must leave its screens too, without a reload.
  await expect(otherTab.getByRole('tablist')).toBeHidden();
  await expect(otherTab.getByRole('button', { name: 'Log Food' })).toBeHidden();
  await openApp(lastTab);
  // A new tab would restore the description here if clearing had left it in storage.
  await expectHomeScreen(await openTab());
  await otherTab.reload();
  await expectHomeScreen(otherTab);
});

test('a logged meal becomes a favourite without saving, and other changes are only discarded after confirmation', async ({
  page,
}) => {
  await openApp(page);
  await recognizeMeal(page);
  await press(page, 'Log Food');
  await expect.poll(() => readMeals(page)).toHaveLength(1);
  const [meal] = await readMeals(page);
  const openMeal = () =>
    openScreen(page, 'trivelon.meal', {
      mode: 'edit',
      mealId: meal?.id,
      date: meal?.datetime.slice(0, 10),
    });
  const bookmark = page.getByRole('button', { name: 'Add to Favorites' });
  // Counts 0 as long as the store has no favourites.
  const countFavorites = async () =>
    ((await readStore(page)).favoriteMeals as { meals: unknown[] } | undefined)?.meals.length ?? 0;

  await openMeal();
  await bookmark.click();
  // No question appears here, because the bookmark takes effect at once and isn’t an unsaved
  // change.
  await press(page, 'Close');
  await openMeal();
  await expect(bookmark.last()).toHaveAttribute('aria-pressed', 'true');
  await bookmark.last().click();
  // Pressing the bookmark again removes the favourite, also without saving.
  await expect.poll(countFavorites).toBe(0);

  await press(page, /^Amount 300/);
  // Halves the amount from 300 to 150, which is a change that needs saving.
  await page.getByRole('textbox', { name: 'Amount eaten' }).fill('150');
  await press(page, 'Done');
  await press(page, 'Close');
  const question = page.getByRole('dialog');
  await expect(question).toContainText('Discard changes?');
  await question.getByRole('button', { name: 'Discard' }).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  // The store still has 300, so the discarded 150 didn’t reach it.
  expect(await readMeals(page)).toMatchObject([{ amount: 300 }]);
});

/**
 * Ends with the logged meal open for editing.
 */
async function logMeal(page: Page) {
  await openApp(page);
  await recognizeMeal(page);
  await press(page, 'Log Food');
  await page.getByRole('button', { name: /^Rice And Chicken Breast/ }).click();
}

const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

// In each case, `enterDraft` leaves unsaved input, `expectDraft` finds it after the reload, and
// `question` is the name of the dialog. Meals that aren’t logged yet ask about leaving without
// tracking; a logged meal and a weight ask about discarding changes.
for (const { draft, enterDraft, expectDraft, question } of [
  {
    draft: 'a meal typed by hand',
    async enterDraft(page: Page) {
      await openEntry(page);
      await modeTab(page, 'Manual').click();
      await field(page, 'Amount eaten').fill('250');
      // Leaves the mode that holds the draft, but its field must be there again after the reload.
      await modeTab(page, 'Photo').click();
    },
    expectDraft: (page: Page) => expect(field(page, 'Amount eaten')).toHaveValue('250'),
    question: 'Leave without tracking?',
  },
  {
    draft: 'a logged meal’s ingredient',
    async enterDraft(page: Page) {
      await logMeal(page);
      await press(page, /^Rice, 200 g/);
      await field(page, 'Ingredient Name').fill('Noodles');
    },
    expectDraft: (page: Page) => expect(field(page, 'Ingredient Name')).toHaveValue('Noodles'),
    question: 'Discard changes?',
  },
  {
    draft: 'a correction by description',
    async enterDraft(page: Page) {
      await openApp(page);
      await recognizeMeal(page);
      await press(page, 'Fix Result');
      await page.getByRole('textbox').fill('with butter');
    },
    expectDraft: (page: Page) => expect(page.getByRole('textbox')).toHaveValue('with butter'),
    question: 'Leave without tracking?',
  },
  {
    draft: 'a weight',
    async enterDraft(page: Page) {
      await openApp(page);
      await openScreen(page, 'trivelon.logWeight');
      // The profile has a weight of 70 kg, so one step up gives the 71.0 kg expected below.
      await page.getByRole('slider', { name: 'Weight' }).first().press('ArrowUp');
    },
    expectDraft: (page: Page) =>
      expect(page.getByRole('slider', { name: 'Weight' }).first()).toHaveAttribute(
        'aria-valuetext',
        '71.0 kg',
      ),
    question: 'Discard changes?',
  },
]) {
  test(`${draft} that isn’t saved survives a reload, and a link asks to discard it`, async ({
    page,
  }) => {
    await enterDraft(page);
    await page.reload();
    await expectDraft(page);
    await openLink(page, 'main');
    const dialog = page.getByRole('dialog', { name: question });
    await dialog.getByRole('button', { name: 'Discard' }).click();
    await expect.poll(() => getRoute(page)).toBe('trivelon.main');
    // Restoring a draft that was only hidden would open its screen again instead of the main one.
    await page.reload();
    await expect(page.getByRole('tablist')).toBeVisible();
    expect(await getRoute(page)).toBe('trivelon.main');
  });
}
