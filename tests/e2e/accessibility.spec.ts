import { AxeBuilder } from '@axe-core/playwright';
import { type Page } from '@playwright/test';
import { fillStore, scenes } from '../../scripts/shots/scenes.mjs';
import { expect, test as base } from './fixtures';

// The colours are part of the design. The other rule reports correct labels, because it reads the
// texts of adjacent elements as one word.
const DISABLED_RULES = ['color-contrast', 'label-content-name-mismatch'];

async function openApp(page: Page, address: string) {
  await page.goto(address);
  await page.waitForFunction(() => globalThis.__dovu?.getRoute?.());
}

/** Resolves when the DOM hasn't changed for a moment. */
const waitForIdle = (page: Page) =>
  page.evaluate(
    () =>
      new Promise<void>(resolve => {
        let timer = setTimeout(resolve, 250);
        new MutationObserver(() => {
          clearTimeout(timer);
          timer = setTimeout(resolve, 250);
        }).observe(document.body, { childList: true, subtree: true });
      }),
  );

/** Scenes share one page with seeded data per worker: a new page for each takes twice as long. */
const test = base.extend<object, { sharedPage: Page }>({
  sharedPage: [
    async ({ browser, server }, use) => {
      const context = await browser.newContext({ viewport: { width: 390, height: 844 } });
      const page = await context.newPage();
      await openApp(page, server.address);
      await fillStore(page);
      await use(page);
      await context.close();
    },
    { scope: 'worker' },
  ],
  page: ({ sharedPage }, use) => use(sharedPage),
});

for (const scene of scenes) {
  test(`has no serious accessibility violations: ${scene.name}`, async ({ page, server }) => {
    await openApp(page, server.address);
    await scene.open(page);
    await waitForIdle(page);
    // The default mode opens an additional page for each scene.
    const axe = new AxeBuilder({ page }).setLegacyMode().disableRules(DISABLED_RULES);
    const { violations } = await axe.analyze();
    const serious = violations
      .filter(({ impact }) => impact === 'serious' || impact === 'critical')
      .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
    expect(serious).toEqual([]);
    // Safari on iPhones zooms in on text fields with a smaller font.
    const fontSizes = await page
      .locator('input, textarea')
      .evaluateAll(fields => fields.map(field => parseFloat(getComputedStyle(field).fontSize)));
    expect(Math.min(...fontSizes)).toBeGreaterThanOrEqual(16);
  });
}
