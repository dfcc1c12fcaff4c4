/*
 * Tests tabs that share one store while each has a meal of its own open. Changes are made through
 * the screen in one tab and by dispatched actions in the other, and their result is read from the
 * store. The order matters: a change must have reached the store, and often the first tab as well,
 * before that tab saves.
 */
import { type BrowserContext, type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { describeMeal, recognizeMeal } from './mealEntry';
import { dispatch, getRoute, openApp, openScreen } from './appDriver';
import { readMeals, readStore } from './storedState';

const button = (page: Page, name: string | RegExp) =>
  page.getByRole('button', { name, exact: typeof name === 'string' });

async function openTab(context: BrowserContext) {
  const tab = await context.newPage();
  await tab.goto('/');
  await expect(tab.getByRole('tablist')).toBeVisible();
  return tab;
}

/** Waits until a tab has merged the changes of others, which it does before it saves its own. */
async function waitForMerge(tab: Page) {
  // A random value differs from that of the previous call, so the poll can't succeed with an old
  // one.
  const change = { successfulScans: Math.random() };
  await dispatch(tab, 'userProperties/update', change);
  await expect.poll(async () => (await readStore(tab)).userProperties).toMatchObject(change);
}

async function changeAmount(page: Page, from: number, to: number) {
  // `from` has to be the amount shown at the moment. The pattern has no end, so a unit may follow
  // the number.
  await button(page, new RegExp(`^Amount ${from}`)).click();
  await page.getByRole('textbox', { name: 'Amount eaten' }).fill(`${to}`);
  await button(page, 'Done').click();
}

test('tabs that were discarded by the browser restore their own meals', async ({
  page,
  context,
}) => {
  await openApp(page);
  const tabs = [
    { tab: page, description: '200 g rice', title: /^Rice/ },
    { tab: await openTab(context), description: '1 apple', title: /^Apple/ },
  ];
  const discardedTabs = [];
  for (const { tab, description, title } of tabs) {
    await recognizeMeal(tab, description);
    // `unshift` reverses the order: the apple was entered last and is reopened first. Each tab has
    // to find its meal by its session, not by the order of opening.
    discardedTabs.unshift({
      title,
      session: await tab.evaluate(() => Object.entries(sessionStorage)),
    });
  }
  // All tabs are closed before the first one is restored, so no open tab can help with it.
  for (const { tab } of tabs) await tab.close();

  for (const { title, session } of discardedTabs) {
    const tab = await context.newPage();
    // A new tab has an empty session. It has to be filled before the app starts and looks for its
    // meal.
    await tab.addInitScript(entries => {
      for (const [key, value] of entries) sessionStorage.setItem(key, value);
    }, session);
    await tab.goto('/');
    await expect(tab.getByRole('heading', { name: title })).toBeVisible();
  }
});

test('after all data was deleted, other tabs don’t restore their meals', async ({
  page,
  context,
  server,
}) => {
  await openApp(page);
  const otherTab = await openTab(context);
  // The delay keeps the analysis running in the other tab while the data is deleted.
  await server.mockRecognition({ delayMs: 500, times: 1 });
  await describeMeal(otherTab);
  await expect(otherTab.getByText('Analyzing')).toBeVisible();
  await dispatch(page, 'clearAllData', undefined);
  await expect(otherTab.getByRole('tablist')).toBeHidden();
  await openApp(page);
  await expect(otherTab.getByRole('tablist')).toBeVisible();
  // If the tab had kept its meal, a reload would open it instead of the main screen.
  await otherTab.reload();
  await expect(otherTab.getByRole('tablist')).toBeVisible();
  expect(await getRoute(otherTab)).toBe('trivelon.main');
});

test('an open meal can be saved after another tab has moved or deleted it', async ({
  page,
  context,
}) => {
  await openApp(page);
  await recognizeMeal(page);
  // The favorite is needed for the last part of this test.
  await button(page, 'Add to Favorites').click();
  await button(page, 'Log Food').click();
  await expect.poll(() => readMeals(page)).toHaveLength(1);
  const otherTab = await openTab(context);
  // Browsers slow down background tabs.
  await page.bringToFront();
  const [meal] = await readMeals(page);
  if (!meal) throw new Error('Nothing was logged');
  // `2026-03-18 12:00:00` becomes the date `2026-03-18` and the time `12:00:00`.
  const [date = '', time] = meal.datetime.split(' ');
  // Keeps the first date during the whole test, even after the meal has moved to another day.
  const editParams = { mode: 'edit', mealId: meal.id, date };

  await openScreen(page, 'trivelon.meal', editParams);
  await changeAmount(page, 300, 150);
  const datetime = `2026-01-02 ${time}`;
  await dispatch(otherTab, 'mealsDiary/updateMeal', {
    mealWasInDate: date,
    mealId: meal.id,
    editableMeal: { ...meal, datetime },
    kcalNorm: 2000,
  });
  await expect.poll(() => readMeals(page)).toMatchObject([{ datetime }]);
  // The store already has the move, but this tab must know about it, too, before it saves.
  await waitForMerge(page);
  await button(page, 'Save').click();
  // One meal with the new date and the new amount: saving neither moved it back nor created a
  // second one.
  await expect.poll(() => readMeals(page)).toMatchObject([{ datetime, amount: 150 }]);

  await openScreen(page, 'trivelon.meal', editParams);
  await changeAmount(page, 150, 200);
  await dispatch(otherTab, 'mealsDiary/removeMeal', { date: '2026-01-02', mealId: meal.id });
  await expect.poll(() => readMeals(page)).toEqual([]);
  // The amount of 200 isn't saved yet, so it has to survive the reload. Saving then adds the
  // deleted meal again.
  await page.reload();
  await button(page, 'Save').click();
  await expect.poll(() => readMeals(page)).toMatchObject([{ amount: 200 }]);

  const readFavorites = async () =>
    ((await readStore(page)).favoriteMeals as { meals: { id: string }[] }).meals;
  const [favorite] = await readFavorites();
  // The id of the favorite replaces that of the meal, since it comes after the spread.
  await openScreen(page, 'trivelon.meal', {
    ...editParams,
    mealId: favorite?.id,
    fromFavoriteMealInputEntry: true,
  });
  // The favorite still has 300, as the changes above only affected the meal in the diary.
  await changeAmount(page, 300, 250);
  await dispatch(otherTab, 'favoriteMeals/removeFavoriteMeal', favorite?.id);
  await expect.poll(readFavorites).toEqual([]);
  await waitForMerge(page);
  await button(page, 'Save').click();
  await expect.poll(readFavorites).toMatchObject([{ id: favorite?.id, amount: 250 }]);
});
