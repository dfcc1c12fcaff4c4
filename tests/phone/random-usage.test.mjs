import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { readLines } from '@/app/state/persistence/serialization';
import { serve } from '../../scripts/lib/server.mjs';
import { createOnboardedDisk } from './createOnboardedDisk.mjs';
import { startPhone } from './phone.mjs';

/**
 * To simulate more: `RUNS=200 SEED=3 npx vitest run --config tests/phone/vitest.config.mts
 * random`.
 */
const RUNS = Number(process.env.RUNS ?? 6);
const STEPS = 12;
const SPEED_FACTOR = 10;
const HOUR_MS = 3_600_000;

let server;
beforeAll(async () => {
  server = await serve({ folder: 'dist' });
  const body = JSON.stringify({ delayMs: 100 });
  await fetch(`${server.address}/dev/behaviour`, { method: 'POST', body });
});
afterAll(() => server.close());

const createRandom = seed => () => (seed = (seed * 48271) % 2147483647) / 2147483647;

const waitUntil = assertion => vi.waitFor(assertion, { timeout: 10_000, interval: 10 });
const pause = ms => new Promise(resolve => setTimeout(resolve, ms));
const toDay = time => new Date(time).toLocaleDateString('sv');

/** Reads the stored diary. Each meal has a different amount, which identifies it. */
function readDiary({ disk }) {
  const log = disk.get('file:///data/files/persistStore/persist-trivelon').toString();
  const days = Object.values(readLines(log).slices.mealsDiary?.entities ?? {});
  return days.flatMap(({ date, meals }) => meals.map(({ amount }) => `${amount} on ${date}`));
}

/** Simulates a user with random actions, and tracks the expected diary. */
function createRandomUser(phone, clock, random) {
  /** The days of logged and of entered meals, by amount. */
  const diary = new Map();
  const enteredMeals = new Map();
  const actions = [];
  let lastAmount = 100;
  let discardedCount = 0;

  const pick = list => list[Math.floor(random() * list.length)];
  const isOnScreen = screen => phone.getScreen()?.startsWith(`trivelon.${screen}-`);
  const findAmounts = texts => texts.flatMap(text => /^Amount (\d+) g$/.exec(text)?.[1] ?? []);
  const isVisible = text => phone.visibleTexts().includes(text);

  async function answerDialogs(choice) {
    await pause(20);
    while (phone.getDialog()) {
      const { title, buttons } = phone.getDialog();
      const isQuestion = title === 'Leave without tracking?';
      const button = isQuestion ? (choice ?? pick(['Discard', 'Keep'])) : buttons[0];
      if (button === 'Discard') discardedCount += 1;
      actions.push(`${title} ${button}`);
      phone.pressDialogButton(button);
      await pause(20);
    }
  }

  async function enter(mode, field, fill) {
    const amount = ++lastAmount;
    phone.openLink(`trivelon://meal-input-entry/${mode}`);
    await waitUntil(() => expect(isVisible(field)).toBe(true));
    for (const [name, text] of Object.entries(fill(amount))) {
      phone.type(name, `${text}`);
      await pause(5);
    }
    await waitUntil(() => phone.press('Continue'));
    enteredMeals.set(`${amount}`, toDay(clock.now()));
    await waitUntil(() => expect(isOnScreen('meal')).toBe(true));
  }

  const steps = {
    type: () =>
      enter('manual', 'Enter what you ate', amount => ({
        'Enter what you ate': `Meal ${amount}`,
        'Amount eaten': amount,
        Calories: 50,
        Carbs: 1,
        Protein: 1,
        Fat: 1,
      })),
    describe: () =>
      enter('describe', 'DESCRIBE YOUR MEAL — BY VOICE OR TEXT', amount => ({
        'DESCRIBE YOUR MEAL — BY VOICE OR TEXT': `${amount} g rice`,
      })),
    async log() {
      const button = ['Save', 'Log Food'].find(isVisible);
      const [amount] = findAmounts(phone.visibleTexts());
      if (!isOnScreen('meal') || !button || !amount) return;
      actions.push(amount);
      phone.press(button);
      // A second press must not log the meal again.
      phone.press(button);
      diary.set(amount, enteredMeals.get(amount));
      await waitUntil(() => expect(findAmounts(phone.texts())).not.toContain(amount));
    },
    async changeAmount() {
      const rows = phone.visibleTexts().filter(text => /^Meal \d+$/.test(text));
      if (!isOnScreen('main') || rows.length === 0) return;
      // The second press must not open another meal.
      for (const row of [pick(rows), pick(rows)]) {
        actions.push(row);
        phone.press(row);
      }
      await waitUntil(() => expect(findAmounts(phone.visibleTexts())).toHaveLength(1));
      const [amount] = findAmounts(phone.visibleTexts());
      const newAmount = `${++lastAmount}`;
      actions.push(`${amount} to ${newAmount}`);
      phone.press(`Amount ${amount} g`);
      await waitUntil(() => phone.type('Amount eaten', newAmount));
      await waitUntil(() => phone.press('Done'));
      await waitUntil(() => phone.press('Save'));
      diary.set(newAmount, diary.get(amount));
      diary.delete(amount);
      await waitUntil(() => expect(isOnScreen('meal')).toBe(false));
    },
    close: () => isVisible('Close') && phone.press('Close'),
    goBack: () => !isOnScreen('main') && phone.goBack(),
    followReminder: () => phone.openLink('trivelon://main'),
    async switchApps() {
      phone.leave();
      await pause(20);
      phone.comeBack();
    },
    passTime: () => clock.skip((1 + random() * 23) * HOUR_MS),
  };

  return {
    diary,
    actions,
    async step() {
      const before = findAmounts(phone.texts());
      discardedCount = 0;
      const name = pick(Object.keys(steps));
      actions.push(name);
      await steps[name]();
      await answerDialogs();
      if (isOnScreen('main.streak')) await waitUntil(() => phone.press('Continue'));
      await pause(30);
      const after = findAmounts(phone.texts());
      const lost = before.filter(amount => !after.includes(amount) && !diary.has(amount));
      expect(lost.length, `lost without confirmation: ${lost}`).toBeLessThanOrEqual(discardedCount);
    },
    async goHome() {
      actions.push('go home');
      await waitUntil(async () => {
        await answerDialogs('Discard');
        if (isOnScreen('main')) return;
        phone.press(isOnScreen('main.streak') ? 'Continue' : 'Close');
        await pause(30);
        throw new Error(`Still at ${phone.getScreen()}`);
      });
    },
  };
}

test(
  'random actions never lose or duplicate a meal, and every screen can be closed',
  async () => {
    const start = Date.now();
    let skippedMs = 0;
    const clock = {
      speed: SPEED_FACTOR,
      now: () => Math.round(start + (Date.now() - start) * SPEED_FACTOR + skippedMs),
      skip: ms => (skippedMs += ms),
    };
    const phone = startPhone({
      // Skips the bottom sheet for the speech language, which also has a “Continue” button.
      disk: await createOnboardedDisk({ userProperties: { speechToTextLanguageModalShown: true } }),
      platform: 'android',
      clock,
      fetch: (address, options) =>
        address.startsWith('/') ? fetch(server.address + address, options) : new Promise(() => {}),
    });
    await waitUntil(() => expect(phone.visibleTexts()).toContain('Add Meal'));
    const user = createRandomUser(phone, clock, createRandom(Number(process.env.SEED ?? 7)));

    for (let run = 0; run < RUNS; run++) {
      user.actions.length = 0;
      try {
        for (let step = 0; step < STEPS; step++) await user.step();
        await user.goHome();
        await waitUntil(() =>
          expect(readDiary(phone).sort()).toEqual(
            [...user.diary].map(([amount, day]) => `${amount} on ${day}`).sort(),
          ),
        );
      } catch (error) {
        error.message = `Run ${run}: ${user.actions.join(', ')}\n${error.message}`;
        throw error;
      }
    }
    phone.stop();
    expect(phone.errors).toEqual([]);
  },
  RUNS * 20_000,
);
