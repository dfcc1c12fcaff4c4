/*
 * Runs axe on each scene with a filled store and fails on serious or critical violations. Scenes
 * are dealt out by index: the first test gets 0, 8, 16 and so on.
 */
import { AxeBuilder } from '@axe-core/playwright';
import { fillStore, scenes } from '../../scripts/shots/scenes.mjs';
import { expect, test } from './app';

// Colours are given; and the rule on names takes words in boxes side by side for one word.
const RULES_LEFT_OUT = ['color-contrast', 'label-content-name-mismatch'];
const PARTS = 8;

for (let part = 0; part < PARTS; part++) {
  test(`screen readers find their way on every screen, ${part + 1} of ${PARTS}`, async ({
    page,
  }) => {
    const open = async () => {
      await page.goto('/');
      await page.waitForFunction(() => globalThis.__dovu?.getRoute?.());
    };
    await open();
    await fillStore(page);

    for (const scene of scenes.filter((_, index) => index % PARTS === part)) {
      // Loading the app again keeps a scene from starting on the screen of the previous one.
      await open();
      await scene.open(page);
      await page.waitForTimeout(500);
      const { violations } = await new AxeBuilder({ page }).disableRules(RULES_LEFT_OUT).analyze();
      const serious = violations
        .filter(({ impact }) => impact === 'serious' || impact === 'critical')
        .flatMap(({ id, nodes }) => nodes.map(({ html }) => `${id}: ${html}`));
      // A soft failure lets the remaining scenes be checked too.
      expect.soft(serious, scene.name).toEqual([]);
    }
  });
}
