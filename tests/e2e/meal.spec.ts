/*
 * Covers the recognition of a described meal from request to diary, including corrections,
 * reloads, interruptions and failed answers. Tests set the mocked server's answer before the step
 * that sends the request, then act as a user would and check the screen, the stored days or the
 * recorded event names. Long delays hold a request open while the page is reloaded, closed or put
 * in the background. Provoked failures leave entries in the shared error list, so those tests
 * empty it once the failure has been handled.
 */
import { type Page } from '@playwright/test';
import { type MealsDiaryState } from '@/app/state/meals/mealsDiary';
import { expect, test } from './fixtures';
import { describeMeal } from './mealEntry';
import { openApp, openScreen, setInBackground } from './appDriver';
import { readStore } from './storedState';

async function openAndDescribeMeal(page: Page, userDescription?: string, selectedDate?: string) {
  await openApp(page);
  await describeMeal(page, userDescription, selectedDate);
}

/**
 * Returns one entry for each day in the diary, and an empty list if no diary has been stored.
 */
async function readDays(page: Page) {
  const diary = (await readStore(page)).mealsDiary as MealsDiaryState | undefined;
  return Object.values(diary?.entities ?? {});
}

const eventNames = (page: Page) =>
  page.evaluate(() => globalThis.__dovu?.events?.map(({ name }) => name) ?? []);

// Follows each test with a call without options, so that a delay or failure set in one doesn't
// last into the next.
test.afterEach(({ server }) => server.mockRecognition());

test('a described meal is recognised and logged once', async ({ page }) => {
  await openAndDescribeMeal(page);
  await expect(page.getByText('Rice And Chicken Breast')).toBeVisible();
  // The second click of the pair must neither log the meal again nor trigger something on the next
  // screen.
  await page.getByRole('button', { name: 'Log Food' }).dblclick();
  await expect(page.getByRole('tablist')).toBeVisible();

  await expect.poll(() => readDays(page)).toHaveLength(1);
  const [day] = await readDays(page);
  expect(day?.meals).toHaveLength(1);
  expect(day?.meals[0]).toMatchObject({ amount: 300, ingredients: { length: 2 } });
  // With a single meal, the total of the day has to equal the calories of that meal.
  expect(day?.macrosTotal.kcal).toBe(day?.meals[0]?.macrosTotal.kcal);

  const names = await eventNames(page);
  expect(names).toContain('[First 3 Meals] Meal Logged');
  // Logging also leaves the result screen, which must not be reported as abandoning the result.
  expect(names).not.toContain('[First 3 Meals] Result Abandoned');
});

test('a corrected result survives a reload, and is logged once', async ({ page }) => {
  await openAndDescribeMeal(page, undefined, '2026-03-05');
  // The last delete button belongs to the chicken, so the 200 g of rice with 260 kcal remain.
  await page.getByRole('button', { name: 'Delete' }).last().click();
  const rice = page.getByRole('button', { name: 'Calories 260' });
  await expect(rice).toBeVisible();
  await page.reload();
  await expect(rice).toBeVisible();
  await page.goBack();
  // Leaving an unlogged result asks first, and Keep stays on it so that it can still be logged.
  await page.getByRole('button', { name: 'Keep' }).click();
  await page.getByRole('button', { name: 'Log Food' }).click();
  await expect
    .poll(() => readDays(page))
    .toMatchObject([{ date: '2026-03-05', meals: [{ amount: 200 }] }]);
  // Once logged, the result is finished: a reload shows the home screen and doesn't bring it back.
  await page.reload();
  await expect(page.getByRole('tablist')).toBeVisible();
});

test('a recognition that was interrupted in the background restarts in the foreground', async ({
  page,
  server,
}) => {
  await server.mockRecognition({ delayMs: 5000 });
  await openAndDescribeMeal(page);
  await expect(page.getByRole('progressbar')).toBeVisible();
  await setInBackground(page, true);
  // Waits longer than the delay of 5 seconds, so the first answer would have arrived by now. The
  // progress bar must stay, because the interrupted request doesn't deliver a result.
  await page.waitForTimeout(5500);
  await expect(page.getByRole('progressbar')).toBeVisible();

  // The delay is lifted before the app returns to the foreground, so the repeated request is
  // answered promptly.
  await server.mockRecognition();
  await setInBackground(page, false);
  await page.getByRole('button', { name: 'Ok' }).click();
  await expect(page.getByRole('button', { name: 'Log Food' })).toBeVisible();
  const names = await eventNames(page);
  expect(names.filter(name => name.endsWith('Analyze Aborted'))).toHaveLength(1);
  // One request was aborted and one repeated, which makes two in total. A third would mean that
  // the restart happened twice.
  expect(names.filter(name => name.endsWith('Analyze Request'))).toHaveLength(2);
});

test('a correction keeps the time, and a failed one returns to the previous result', async ({
  page,
  server,
  errors,
}) => {
  async function correct(comment: string) {
    await page.getByRole('button', { name: 'Fix Result' }).click();
    await page.getByRole('textbox').fill(comment);
    await page.getByRole('button', { name: 'Update Result' }).click();
  }
  await openAndDescribeMeal(page, '200 g rice', '2026-03-05');
  await expect(page.getByRole('heading', { name: 'Rice' })).toBeVisible();

  await server.mockRecognition({ answer: 'status500' });
  await correct('and 100 g chicken breast');
  await page.getByRole('button', { name: 'OK' }).click();
  // Closing the failure message returns to the rice result instead of leaving the meal.
  await page.getByRole('button', { name: 'Close' }).click();
  await expect(page.getByRole('heading', { name: 'Rice' })).toBeVisible();

  // After a failed correction, further text is added to it.
  await correct('and 100 g chicken breast');
  await page.getByRole('button', { name: 'OK' }).click();
  // Both provoked failures are over, so their errors are dropped in place; a new array would not
  // reach the fixture.
  errors.length = 0;
  await server.mockRecognition();
  await page.getByRole('button', { name: 'Describe Food' }).click();
  await page.getByRole('textbox').fill('and 20 g butter');
  await page.getByRole('button', { name: 'Continue' }).click();
  // Chicken comes from the failed correction and butter from the text added later, so both showing
  // up proves that the two texts were sent together.
  await expect(page.getByRole('button', { name: 'Chicken Breast, 100 g' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Butter, 20 g' })).toBeVisible();
  const log = page.getByRole('button', { name: 'Log Food' });
  // The button of the previous result is still fading out.
  await expect(log).toHaveCount(1);
  await log.click();
  // The chosen date outlasts two failures and a successful correction.
  await expect.poll(() => readDays(page)).toMatchObject([{ date: '2026-03-05', meals: [{}] }]);
});

test('a correction by description keeps changes made by hand, also after a reload', async ({
  page,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  await openAndDescribeMeal(page, '200 g rice, 150 g chicken breast');
  // The meal is changed by hand in two ways, a smaller amount of rice and no chicken, and the
  // reload then checks that both were saved.
  await press(/^Rice, 200 g/);
  await page.getByRole('textbox', { name: 'Amount eaten' }).fill('150');
  await press('Done');
  await expect(page.getByRole('button', { name: /^Rice, 150 g/ })).toBeVisible();
  await page.getByRole('button', { name: 'Delete' }).last().click();
  await page.reload();

  await press('Fix Result');
  await page.getByRole('textbox').fill('also 1 apple');
  await press('Update Result');
  await expect(page.getByRole('button', { name: /^Apple, 180 g/ })).toBeVisible();
  await expect(page.getByRole('button', { name: /^Rice, 150 g/ })).toBeVisible();
  // 150 g of rice and 180 g of apple make 330 g. The recognised 200 g of rice or the deleted
  // chicken would raise the total if the correction brought them back.
  await expect(page.getByRole('button', { name: 'Amount 330 g' })).toBeVisible();
  await press('Log Food');
  await expect
    .poll(() => readDays(page))
    .toMatchObject([
      { meals: [{ amount: 330, ingredients: [{ name: 'Rice' }, { name: 'Apple' }] }] },
    ]);
});

test('a correction that is interrupted by a reload is repeated, and keeps the servings', async ({
  page,
  server,
}) => {
  const press = (name: string | RegExp) => page.getByRole('button', { name }).first().click();
  await openAndDescribeMeal(page, 'pizza');
  await press(/^Amount/);
  await page.getByRole('radio', { name: 'Serving' }).click();
  await page.getByRole('textbox', { name: 'Amount eaten' }).fill('3');
  await press('Done');

  // Only one request is delayed. The one repeated after the reload gets its answer without the
  // delay, so no reset is needed in between.
  await server.mockRecognition({ delayMs: 20_000, times: 1 });
  await press('Fix Result');
  await page.getByRole('textbox').fill('with ham');
  await press('Update Result');
  await expect(page.getByRole('progressbar')).toBeVisible();
  await page.reload();
  await expect(page.getByRole('button', { name: /^Ham/ })).toBeVisible();
  // Adding ham must not turn the three servings back into one.
  await expect(page.getByRole('button', { name: 'Serving 3' })).toBeVisible();

  // Without the deleted ingredient, half of the meal is still the same food.
  await press('Delete: Ham');
  // Removing the ham lowers the weight while the size of a serving stays, so 3 servings become
  // about 2.9. Half of that is shown as 1.5.
  await expect(page.getByRole('button', { name: 'Serving 2.9' })).toBeVisible();
  await press('Fix Result');
  await page.getByRole('textbox').fill('only half');
  await press('Update Result');
  await expect(page.getByRole('button', { name: 'Serving 1.5' })).toBeVisible();
});

test('a running recognition can be closed after a confirmation', async ({ page, server }) => {
  await server.mockRecognition({ delayMs: 20_000 });
  await openAndDescribeMeal(page);
  // Keep is tried first and must leave the recognition running, or there would be nothing left to
  // close in the second round. The dialog has to disappear before the next click.
  for (const answer of ['Keep', 'Discard']) {
    await page.getByRole('button', { name: 'Close' }).click();
    await page.getByRole('dialog').getByRole('button', { name: answer }).click();
    await expect(page.getByRole('dialog')).toBeHidden();
  }
  await expect(page.getByRole('tablist')).toBeVisible();
  expect(await readDays(page)).toEqual([]);
});

test('explains that a description or correction wasn’t understood', async ({ page }) => {
  // A locator searches anew each time it is used, so the same one serves for both the description
  // and the correction.
  const reason = page.getByText("We couldn't understand your description.");
  await openAndDescribeMeal(page, 'qwerty');
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(reason).toBeVisible();
  await page.getByRole('button', { name: 'Close' }).click();
  await page.getByRole('button', { name: 'Discard' }).click();

  // The second case starts from a barcode, so the text that isn't understood is a correction of an
  // existing result and not the first description.
  const barcode = { type: 'ean-13', value: '2000000000015' };
  await openScreen(page, 'trivelon.meal', { mode: 'analyze', barcode });
  await page.getByRole('button', { name: 'Fix Result' }).click();
  await page.getByRole('textbox').fill('qwerty');
  await page.getByRole('button', { name: 'Update Result' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await expect(reason).toBeVisible();
});

// Creates a separate test for each kind of bad answer, from a server error to a response that is
// cut off. All of them must lead to the same message and the same way out.
for (const answer of ['status500', 'dropped', 'html', 'empty', 'truncated', 'failed']) {
  test(`a request can be retried after the response ${answer}`, async ({
    page,
    server,
    errors,
  }) => {
    await server.mockRecognition({ answer });
    await openAndDescribeMeal(page);
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(page.getByText('Oops! Scan Failed')).toBeVisible();
    // Chromium logs failed requests.
    expect(errors.filter(error => !error.startsWith('Failed to load resource'))).toEqual([]);
    errors.length = 0;

    // The server must answer normally again before the retry, or the retry would fail in the same
    // way.
    await server.mockRecognition();
    await page.getByRole('button', { name: 'Try Again' }).click();
    await expect(page.getByText('Rice And Chicken Breast')).toBeVisible();
    await page.getByRole('button', { name: 'Close' }).click();
    await page.getByRole('button', { name: 'Discard' }).click();
    await expect(page.getByRole('tablist')).toBeVisible();
    // Discarding the recovered result leaves no trace in the diary.
    expect(await readDays(page)).toEqual([]);
  });
}
