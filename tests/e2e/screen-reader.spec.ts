/*
 * Uses the app through roles, accessible names and keys, and checks where the focus goes and what
 * is announced. `recordAnnouncements` is injected before the app's own scripts and collects the
 * text added to live regions in a global list, which the tests read back with `evaluate`. A second
 * global notes whether the focus has moved since the last entry. Both start afresh when a document
 * loads, so a list can be compared only within one page load.
 */
import { expect, test } from './fixtures';
import { modeTab, openEntry, recognizeMeal } from './mealEntry';
import { getRoute, openApp, openScreen } from './appDriver';

/**
 * `var` is needed here: `let` and `const` would not declare properties of `globalThis`.
 */
declare global {
  var announcements: string[];
  /** Whether the focus has moved since the last announcement, which would interrupt it. */
  var isInterrupted: boolean;
}

// The streak screen stays open, so the tests that log a first meal have to press its “Continue”
// themselves.
test.use({ autoDismissStreak: false });

/** Records the live regions of the page, including those in shadow roots. */
function recordAnnouncements() {
  // The function is serialised for the browser, so it can't use anything from this module.
  globalThis.announcements = [];
  globalThis.isInterrupted = false;
  // Capturing at the document notices the focus even if a handler further down stops the event.
  document.addEventListener('focusin', () => (globalThis.isInterrupted = true), { capture: true });
  const observe = (root: Node) =>
    new MutationObserver(changes => {
      for (const { target, addedNodes } of changes) {
        const liveRegion = target instanceof Element && target.closest('[aria-live]');
        // Removed nodes also cause a record. Skipping them keeps the clearing of a region from
        // counting as an announcement.
        if (!liveRegion || addedNodes.length === 0) continue;
        announcements.push(...Array.from(addedNodes, node => node.textContent ?? ''));
        globalThis.isInterrupted = false;
      }
    }).observe(root, { childList: true, subtree: true });
  // An observer of the document doesn't see into shadow roots, so each root gets its own observer
  // when it is created. This works only if the patch is in place before the app attaches its first
  // one.
  const attachShadow = Element.prototype.attachShadow;
  Element.prototype.attachShadow = function (options) {
    const root = attachShadow.call(this, options);
    observe(root);
    return root;
  };
  observe(document);
}

test('a meal can be logged with a screen reader and keyboard, and each change is announced once', async ({
  page,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name });
  const announced: string[] = [];
  // Compares the whole list, not just the last entry, so a repeated or unexpected announcement
  // fails as well. One that arrives after the poll has passed is caught by the next comparison.
  const expectAnnounced = (text: string) => {
    announced.push(text);
    return expect.poll(() => page.evaluate(() => announcements)).toEqual(announced);
  };
  const expectTitleFocused = (title: string) =>
    expect(page.getByRole('heading', { name: title })).toBeFocused();

  // Has to precede `openEntry`, because an init script affects only documents that load after it
  // was added.
  await page.addInitScript(recordAnnouncements);
  await openEntry(page);
  await modeTab(page, 'Describe').press('Space');
  // The buttons of the camera are covered, and must not be accessible.
  await expect(button('Close')).toHaveCount(1);
  await page.getByRole('textbox').fill('200 g rice and 100 g chicken breast');
  await button('Continue').press('Enter');
  await expectTitleFocused('Rice And Chicken Breast, 425 kcal');

  // Doubling the amount from 300 to 600 g doubles the energy from 425 to 850 kcal.
  await button(/^Amount/).press('Enter');
  await page.getByRole('textbox', { name: 'Amount eaten' }).fill('600');
  await button('Done').press('Enter');
  await expectAnnounced('850 kcal');
  // The name of the button has changed with the amount, yet it must get the focus back when the
  // sheet closes.
  await expect(button('Amount 600 g')).toBeFocused();

  await button('Log Food').press('Enter');
  await expectTitleFocused('1 day streak');
  await button('Continue').press('Enter');
  await expectAnnounced('Left: 1\u00a0291 kcal');
  const meal = 'Rice And Chicken Breast, 850 kcal, Protein 73 g, Carbs 113 g, Fat 8.4 g';
  await expect(button(meal)).toBeVisible();

  await button('Add Water').press('Enter');
  const wheel = page.getByRole('slider', { name: 'Water' });
  await wheel.press('ArrowUp');
  await expect(wheel).toHaveAttribute('aria-valuetext', '300 ml');
  await button('Save').press('Enter');
  await expectAnnounced('Water Entry Saved');
  await expect(button('Add Water')).toBeFocused();
  // The announcement reset the flag, so false means that the focus had returned to “Add Water”
  // before the text was announced, and has stayed there.
  expect(await page.evaluate(() => isInterrupted)).toBe(false);

  await button('1 day streak').press('Enter');
  await expectTitleFocused('1 day streak');
  // The title of the streak screen is conveyed by the focus, so opening it must not add an
  // announcement.
  expect(await page.evaluate(() => announcements)).toEqual(announced);
});

test('the Tab key treats days, plans and options as one stop, and arrow keys move within them', async ({
  page,
}) => {
  const { keyboard } = page;
  await page.addInitScript(recordAnnouncements);
  await openApp(page);
  await page.getByRole('button', { name: /^Today/ }).press('Enter');
  await expect(page.getByRole('dialog').getByRole('button', { pressed: true })).toBeFocused();
  await keyboard.press('ArrowLeft');
  await keyboard.press('Enter');
  // 86,400,000 ms are one day. The heading is matched by the day of the month.
  const yesterday = String(new Date(Date.now() - 86_400_000).getDate());
  await expect(page.getByRole('heading', { name: yesterday })).toBeVisible();

  await openScreen(page, 'trivelon.mealPlan');
  await expect(page.getByRole('heading', { name: 'Your plan is ready!' })).toBeFocused();
  await expect(page.getByRole('toolbar')).toHaveCount(7);
  // Starting from the title, seven presses pass the seven toolbars and the eighth reaches the
  // button. If the options in a toolbar were separate stops, eight would not be enough.
  for (let presses = 0; presses < 8; presses++) await keyboard.press('Tab');
  await expect(page.getByRole('button', { name: 'Start Plan' })).toBeFocused();
  await keyboard.press('Enter');
  await expect.poll(() => page.evaluate(() => announcements)).toContain('Plan started');

  await openScreen(page, 'dev.gallery', { page: 'fields' });
  // In a radio group, an arrow key moves the focus and also selects, so no further key is needed.
  await page.getByRole('radio', { name: 'Grams' }).press('ArrowRight');
  await expect(page.getByRole('radio', { name: 'Servings' })).toBeChecked();
  await page.getByRole('radio', { name: 'Grams' }).press('Space');
  await expect(page.getByRole('radio', { name: 'Grams' })).toBeChecked();
});

test('deleting a meal on its own page moves the focus to the next meal', async ({ page }) => {
  await openApp(page);
  for (const text of ['200 g rice', '1 apple']) {
    await recognizeMeal(page, text);
    await page.getByRole('button', { name: 'Log Food' }).press('Enter');
    // The streak screen follows only the first meal of the day.
    if (text === '200 g rice') await page.getByRole('button', { name: 'Continue' }).press('Enter');
    // A sheet that opens during the transition would close with the previous screen.
    await expect.poll(() => getRoute(page)).toBe('trivelon.main');
  }
  await page.getByRole('button', { name: /^Apple/ }).press('Enter');
  await page.getByRole('button', { name: /^Edit, / }).press('Enter');
  await page.getByRole('menuitem', { name: 'Delete' }).press('Enter');
  // The button that opened the deleted meal is gone, so the focus can't return to it.
  await expect(page.getByRole('button', { name: /^Rice/ })).toBeFocused();
});

test('Escape closes a bottom sheet while one of its text fields is focused', async ({ page }) => {
  await openApp(page);
  await openScreen(page, 'trivelon.fixResult', { title: 'Soup' });
  // `press` focuses the text field first, so the key has to take effect from inside it.
  await page.getByRole('textbox').press('Escape');
  await expect.poll(() => getRoute(page)).toBe('trivelon.main');
});
