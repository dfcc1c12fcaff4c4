/*
 * Checks the wellness tab: logging and deleting water, the rows of stories and courses, and use by
 * keyboard and mouse. openWellness sets the clock to noon, seeds the store and opens the tab; the
 * tests then act on the page and read many results from accessible names. Volumes are stored in
 * millilitres even when fluid ounces are shown, which the first test follows through a change of
 * units.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { swipe } from './gestures';
import { updateUserProperties } from './mealEntry';
import { readStore, seedStore } from './storedState';

const NOW = '2026-03-18T12:00:00';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name });

async function openWellness(page: Page, slices: object = {}) {
  await page.clock.install({ time: NOW });
  await seedStore(page, { root: 'app', ...slices });
  await page.goto('/');
  // Set before the tab is opened, as the flag tells the app that its sync screen was already seen.
  await updateUserProperties(page, { wellnessSyncScreenWasShown: true });
  await page.getByRole('tab', { name: 'Wellness' }).click();
}

test('water can be logged in both units, and deleted by swiping', async ({ page }) => {
  await openWellness(page);
  await button(page, 'Add Water').last().click();
  await page.getByRole('slider').press('ArrowUp');
  await button(page, 'Save').dblclick();
  // One entry of 300 ml, not 600: the second click of the double click must not save again.
  await expect(button(page, /Water Intake, 300 \/ 2\s500 ml/)).toBeVisible();
  await updateUserProperties(page, { isMetric: false });
  await button(page, 'Add Water').last().click();
  await button(page, 'Save').click();
  // 300 ml are 10.1 fl oz and the entry added in this unit is 8.0, together 18.1. The goal of 2500
  // ml becomes 84.5.
  await expect(button(page, 'Water Intake, 18.1 / 84.5 fl oz')).toBeVisible();

  await button(page, /Water Intake/)
    .last()
    .click();
  await expect(page.getByText('Today Total: 18.1 fl oz')).toBeVisible();
  await swipe(page, page.getByText('10.1', { exact: true }), -200);
  // The entry is deleted even if the screen closes immediately.
  await button(page, 'Close').last().click();
  await page.clock.runFor(2000);
  await expect(button(page, 'Water Intake, 8.0 / 84.5 fl oz')).toBeVisible();
  // An array in toMatchObject must have the same length, so [{}] demands exactly one remaining
  // entry: 8 fl oz, or about 236.6 ml.
  await expect
    .poll(async () => ((await readStore(page)) as { water: { entities: object } }).water.entities)
    .toMatchObject({ '2026-03-18': { items: [{}], totalVolume: expect.closeTo(236.6, 1) } });
});

test('the Tab key only reaches the top screen, including actions that need a swipe', async ({
  page,
}) => {
  const date = '2026-03-18';
  const glass = { id: 'glass', volume: 250, datetime: `${date} 09:00:00` };
  const day = { date, volumeGoal: 2500, totalVolume: 250, items: [glass] };
  await openWellness(page, { water: { ids: [date], entities: { [date]: day } } });
  const tile = button(page, /Water Intake/).last();
  // Pressing Enter also puts the focus on the tile, where it must return once the screen is
  // closed.
  await tile.press('Enter');
  await expect(page.getByRole('heading', { name: 'Water Intake' })).toBeFocused();
  // Invisible elements can't be focused while the screen fades in.
  await expect(button(page, 'Close')).toBeVisible();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Close')).toBeFocused();
  await page.keyboard.press('Tab');
  await expect(button(page, 'Delete')).toBeFocused();
  await page.keyboard.press('Enter');
  await expect(page.getByText('Today Total: 0 ml')).toBeVisible();
  await button(page, 'Close').press('Enter');
  await expect(tile).toBeFocused();
});

test('a completed story moves to the end of the row', async ({ page }) => {
  await openWellness(page);
  const cards = page.getByRole('button', { name: /Sugar|Fasting Myths/ });
  await expect(cards.first()).toHaveAccessibleName(/Sugar/);
  await cards.first().click();
  const slides = page.getByRole('slider');
  for (let slide = 1; slide <= 6; slide++) {
    // Waiting for each number keeps the key presses from outrunning the slides. The press on 6/6
    // leads on to the next story.
    await expect(slides).toHaveAttribute('aria-valuetext', `${slide}/6`);
    await slides.press('ArrowRight');
  }
  await expect(page.getByRole('heading', { name: 'Fasting Myths' })).toBeVisible();
  await button(page, 'Close').dblclick();
  await expect(page.getByRole('heading', { name: 'Wellness' })).toBeVisible();
  await expect(cards.first()).toHaveAccessibleName(/Fasting Myths/);
});

test('dragging rows of stories and courses with the mouse scrolls them without opening one', async ({
  page,
}) => {
  await openWellness(page);
  for (const firstCard of [button(page, /Sugar/), button(page, /^Agility and Lightness/)]) {
    await firstCard.scrollIntoViewIfNeeded();
    await swipe(page, firstCard, -200);
    // More than half of the card must have left the view. The heading checked after the loop shows
    // that releasing the mouse opened nothing.
    await expect(firstCard).not.toBeInViewport({ ratio: 0.5 });
  }
  await expect(page.getByRole('heading', { name: 'Wellness' })).toBeVisible();
});
