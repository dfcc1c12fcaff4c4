/*
 * Follows a meal plan from its first offer through regenerating, replacing and starting it to
 * logging dishes and adapting it to a new diet. The browser clock is set before the page loads, so
 * that today is 18 March 2026 wherever a test checks dates. Actions go through the interface,
 * while the outcome is read from the stored plan and diary together, since logging a dish can
 * change both.
 */
import { type Page } from '@playwright/test';
import { MealPlanCatalog } from '@/app/state/mealPlan/catalog/MealPlanCatalog';
import { FoodAllergy } from '@/app/state/userProperties/enums';
import { expect, test } from './fixtures';
import { updateUserProperties } from './mealEntry';
import { readStore, seedStore } from './storedState';

/**
 * A text name matches any part of the label here, so a button is found even if its label also
 * holds a count or further details.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

/**
 * Joins the plan and the diary into one object so that a single poll can check both. The diary is
 * absent until something is stored in it and then counts as empty. The cast isn't checked at run
 * time.
 */
const readPlan = async (page: Page) => {
  const { mealPlan, mealsDiary } = (await readStore(page)) as {
    mealPlan: {
      isAccepted: boolean;
      regenerationsLeft: number;
      days: { date: string; entries: { slot: string; dishId: string }[] }[];
      loggedSlots: Record<string, string[]>;
    };
    mealsDiary?: { entities: Record<string, { meals: { imgPath: string; amount: number }[] }> };
  };
  return { ...mealPlan, diary: mealsDiary?.entities ?? {} };
};

async function openPlan(page: Page) {
  // The clock has to be installed before the page loads, or the app could read the real date
  // first. The time has no zone and is therefore local.
  await page.clock.install({ time: '2026-03-18T12:00:00' });
  await seedStore(page, { root: 'app' });
  await page.goto('/');
  await updateUserProperties(page, { calorieNorm: 2000 });
  await button(page, 'Your personal meal plan is ready!').press('Enter');
  await expect(page.getByText('Your plan is ready!')).toBeVisible();
}

test('a plan can be regenerated a few times, then started, and a dish logged', async ({ page }) => {
  await openPlan(page);
  // The label counts down, so the loop also proves that each click used up exactly one
  // regeneration. Moving the clock on by a second fires the timers due in between.
  for (const left of [2, 1]) {
    await button(page, `Regenerate plan (${left} left)`).click();
    await page.clock.runFor(1000);
  }
  await expect(button(page, 'Regenerate plan')).toBeDisabled();
  // The double click checks that an impatient second click does no harm.
  await button(page, 'Start Plan').dblclick();
  await expect(page.getByRole('heading', { name: 'Meal Plan' })).toBeVisible();

  const { days } = await readPlan(page);
  // The first day of the plan is today. Its lunch is remembered before logging, so that the diary
  // can be compared with the planned dish.
  const lunch = days[0]!.entries.find(({ slot }) => slot === 'lunch')!;
  await button(page, 'Open meal plan').click();
  // The second button in the first list is today's lunch, as the logged slot confirms.
  await page.getByRole('list').first().getByRole('button').nth(1).click();
  await button(page, 'Log Food').dblclick();
  await expect
    .poll(() => readPlan(page))
    .toMatchObject({
      regenerationsLeft: 0,
      loggedSlots: { '2026-03-18': ['lunch'] },
      diary: { '2026-03-18': { meals: [{ imgPath: `dish:${lunch.dishId}` }] } },
    });
});

test('a dish can be replaced, and another one logged in part for yesterday', async ({ page }) => {
  await openPlan(page);
  const dishOf = async (slot: string) =>
    (await readPlan(page)).days[0]!.entries.find(entry => entry.slot === slot)!.dishId;
  const originalDish = await dishOf('breakfast');
  await button(page, 'Replace this meal').first().click();
  // The first replace button belongs to breakfast. Polling waits until the stored dish differs
  // from the old one.
  await expect.poll(() => dishOf('breakfast')).not.toBe(originalDish);
  await button(page, 'Start Plan').click();
  await button(page, 'Open meal plan').click();

  await page.getByRole('list').first().getByRole('button').nth(2).click();
  await page.getByRole('textbox').fill('100');
  await button(page, /^Today, /).click();
  // One key press on the first slider moves the date from today to yesterday, 17 March.
  await page.getByRole('slider').first().press('ArrowDown');
  await button(page, 'Done').click();
  await button(page, 'Log Food').click();
  await expect
    .poll(async () => (await readPlan(page)).diary)
    .toMatchObject({ '2026-03-17': { meals: [{ amount: 100 }] } });
  // A dish logged for another day doesn't mark its slot in the plan as done. Flattening accepts
  // both a missing day and a day with an empty list.
  expect(Object.values((await readPlan(page)).loggedSlots).flat()).toEqual([]);
  const events = await page.evaluate(() => globalThis.__dovu?.events?.map(({ name }) => name));
  expect(events).toContain('[Meal Plan] Log Meal');
  expect(events?.filter(name => name.startsWith('[First 3 Meals]'))).toEqual([]);
});

test('a dish that stays open overnight is logged for the day on the screen', async ({ page }) => {
  await openPlan(page);
  await button(page, 'Start Plan').click();
  await button(page, 'Open meal plan').click();
  await page.getByRole('list').first().getByRole('button').nth(1).click();
  await expect(button(page, /^Today, /)).toBeVisible();
  // The computer sleeps, which pauses timers.
  await page.clock.setSystemTime('2026-03-19T08:00:00');
  await page.clock.runFor(60_000);
  await expect(button(page, /^18 Mar, /)).toBeVisible();
  await button(page, 'Log Food').click();
  await expect
    .poll(() => readPlan(page))
    .toMatchObject({
      loggedSlots: { '2026-03-18': ['lunch'] },
      diary: { '2026-03-18': { meals: [{}] } },
    });
});

test('a running plan opens at today', async ({ page }) => {
  await page.clock.install({ time: '2026-03-18T12:00:00' });
  const entries = [{ slot: 'lunch', dishId: 'mn_tofu_rice', multiplier: 1 }];
  // Today is the sixth of the seven days, so the list has to scroll to it and expand it. The plan
  // is seeded as accepted instead of using openPlan, whose plan would begin today.
  const days = [13, 14, 15, 16, 17, 18, 19].map(day => ({ date: `2026-03-${day}`, entries }));
  const mealPlan = { startDate: '2026-03-13', days, isAccepted: true, loggedSlots: {} };
  await seedStore(page, { root: 'app', mealPlan });
  await page.goto('/');
  await button(page, 'Open meal plan').click();
  const today = button(page, /^Wednesday, 18 March/);
  await expect(today).toBeInViewport();
  await expect(today).toHaveAttribute('aria-expanded', 'true');
});

test('a new diet and allergy remove unsuitable dishes from a running plan', async ({ page }) => {
  await openPlan(page);
  await button(page, 'Start Plan').press('Enter');
  // The start button was pressed with the keyboard, so the focus must move to a useful place when
  // that screen closes.
  await expect(button(page, 'Open meal plan')).toBeFocused();
  await updateUserProperties(page, { eatingStyle: 'Vegan', foodAllergies: ['Nuts'] });
  await button(page, 'Open meal plan').click();
  await expect.poll(async () => (await readPlan(page)).isAccepted).toBe(true);
  const { days } = await readPlan(page);
  // The fixed count ensures that unsuitable dishes were not simply left out, and that the filter
  // below doesn't pass on an empty plan.
  expect(days.flatMap(({ entries }) => entries)).toHaveLength(28);
  const dishes = days.flatMap(({ entries }) =>
    entries.map(({ dishId }) => MealPlanCatalog.find(({ id }) => id === dishId)!),
  );
  // A dish is unsuitable if it contains nuts or lacks the Vegan tag; meeting one of the two
  // conditions isn't enough.
  const forbidden = dishes.filter(
    ({ dietaryTags, allergens }) =>
      allergens.includes(FoodAllergy.nuts) || !dietaryTags.some(({ title }) => title === 'Vegan'),
  );
  expect(forbidden).toEqual([]);
});
