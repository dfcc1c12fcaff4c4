import { type Locator, type Page } from '@playwright/test';

/** Swipes a row horizontally by the given number of points. */
export async function swipe(page: Page, row: Locator, distance: number) {
  // Waits until the row is stable and not covered.
  await row.click({ trial: true });
  const box = (await row.boundingBox())!;
  const [x, y] = [box.x + box.width * 0.7, box.y + box.height / 2];
  await page.mouse.move(x, y);
  await page.mouse.down();
  // Waits after each step, because a busy browser merges consecutive movements.
  for (let step = 1; step <= 8; step++) {
    await page.mouse.move(x + (distance * step) / 8, y);
    await page.waitForTimeout(16);
  }
  await page.mouse.up();
}
