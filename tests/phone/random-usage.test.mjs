import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { repairEntityIds } from '@/app/state/persistence/collections';
import { createDeserializer } from '@/app/state/persistence/serialization';
import { serve } from '../../scripts/lib/server.mjs';
import { createOnboardedDisk } from './createOnboardedDisk.mjs';
import { startPhone } from './phone.mjs';

/**
 * To simulate more: `RUNS=200 SEED=3 npx vitest run --config tests/phone/vitest.config.mts
 * random`.
 */
const RUNS = Number(process.env.RUNS ?? 6);
const STEPS = 12;
const SPEED = 10;
const HOUR_MS = 3_600_000;

let server;
beforeAll(async () => {
  server = await serve({ folder: 'dist' });
  const body = JSON.stringify({ delayMs: 100 });
  await fetch(`${server.address}/dev/behaviour`, { method: 'POST', body });
});
afterAll(() => server.close());

/** Reproducible pseudo-random numbers. */
const makeRandom = seed => () => (seed = (seed * 48271) % 2147483647) / 2147483647;

const wait = assertion => vi.waitFor(assertion, { timeout: 10_000, interval: 10 });
const pause = ms => new Promise(resolve => setTimeout(resolve, ms));
const dayOf = time => new Date(time).toLocaleDateString('sv');

/** Reads the stored diary. The amount identifies a meal. */
function readDiary({ disk }) {
  const { push, read } = createDeserializer();
  push(disk.get('file:///data/files/persistStore/persist-trivelon').toString());
  repairEntityIds(read.slices);
  const days = Object.values(read.slices.mealsDiary?.entities ?? {});
  return days.flatMap(({ date, meals }) => meals.map(({ amount }) => `${amount} on ${date}`));
}

/** Simulates a user with random actions, and tracks the expected diary. */
function createRandomUser(phone, clock, random) {
  const diary = new Map();
  const drafts = new Map();
  const done = [];
  let lastMark = 100;
  let discarded = 0;

  const pick = list => list[Math.floor(random() * list.length)];
  const isAt = screen => phone.getScreen()?.startsWith(`trivelon.${screen}-`);
  const marksIn = texts => texts.flatMap(text => /^Amount (\d+) g$/.exec(text)?.[1] ?? []);
  const has = text => phone.visibleTexts().includes(text);

  async function answer(choice) {
    await pause(20);
    while (phone.getDialog()) {
      const { title, buttons } = phone.getDialog();
      const isQuestion = title === 'Leave without tracking?';
      const button = isQuestion ? (choice ?? pick(['Discard', 'Keep'])) : buttons[0];
      if (button === 'Discard') discarded += 1;
      done.push(`${title} ${button}`);
      phone.answer(button);
      await pause(20);
    }
  }

  async function enter(mode, field, fill) {
    const mark = ++lastMark;
    phone.openLink(`trivelon://meal-input-entry/${mode}`);
    await wait(() => expect(has(field)).toBe(true));
    for (const [name, text] of Object.entries(fill(mark))) {
      phone.type(name, `${text}`);
      await pause(5);
    }
    await wait(() => phone.press('Continue'));
    drafts.set(`${mark}`, dayOf(clock.now()));
    await wait(() => expect(isAt('meal')).toBe(true));
  }

  const steps = {
    type: () =>
      enter('manual', 'Enter what you ate', mark => ({
        'Enter what you ate': `Meal ${mark}`,
        'Amount eaten': mark,
        Calories: 50,
        Carbs: 1,
        Protein: 1,
        Fat: 1,
      })),
    describe: () =>
      enter('describe', 'DESCRIBE YOUR MEAL — BY VOICE OR TEXT', mark => ({
        'DESCRIBE YOUR MEAL — BY VOICE OR TEXT': `${mark} g rice`,
      })),
    async log() {
      const button = ['Save', 'Log Food'].find(has);
      const [mark] = marksIn(phone.visibleTexts());
      if (!isAt('meal') || !button || !mark) return;
      done.push(mark);
      phone.press(button);
      // A second press must not log the meal again.
      phone.press(button);
      diary.set(mark, drafts.get(mark));
      await wait(() => expect(marksIn(phone.texts())).not.toContain(mark));
    },
    async correct() {
      const rows = phone.visibleTexts().filter(text => /^Meal \d+$/.test(text));
      if (!isAt('main') || rows.length === 0) return;
      for (const row of [pick(rows), pick(rows)]) {
        done.push(row);
        phone.press(row);
      }
      await wait(() => expect(marksIn(phone.visibleTexts())).toHaveLength(1));
      const [mark] = marksIn(phone.visibleTexts());
      const next = `${++lastMark}`;
      done.push(`${mark} to ${next}`);
      phone.press(`Amount ${mark} g`);
      await wait(() => phone.type('Amount eaten', next));
      await wait(() => phone.press('Done'));
      await wait(() => phone.press('Save'));
      diary.set(next, diary.get(mark));
      diary.delete(mark);
      await wait(() => expect(isAt('meal')).toBe(false));
    },
    close: () => has('Close') && phone.press('Close'),
    goBack: () => !isAt('main') && phone.goBack(),
    followReminder: () => phone.openLink('trivelon://main'),
    async lookAway() {
      phone.leave();
      await pause(20);
      phone.comeBack();
    },
    sleep: () => clock.pass((1 + random() * 23) * HOUR_MS),
  };

  return {
    diary,
    done,
    async step() {
      const before = marksIn(phone.texts());
      discarded = 0;
      const name = pick(Object.keys(steps));
      done.push(name);
      await steps[name]();
      await answer();
      if (isAt('main.streak')) await wait(() => phone.press('Continue'));
      await pause(30);
      const after = marksIn(phone.texts());
      const lost = before.filter(mark => !after.includes(mark) && !diary.has(mark));
      expect(lost.length, `lost unasked: ${lost}`).toBeLessThanOrEqual(discarded);
    },
    async goHome() {
      done.push('go home');
      await wait(async () => {
        await answer('Discard');
        if (isAt('main')) return;
        phone.press(isAt('main.streak') ? 'Continue' : 'Close');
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
    let passed = 0;
    const clock = {
      speed: SPEED,
      now: () => Math.round(start + (Date.now() - start) * SPEED + passed),
      pass: ms => (passed += ms),
    };
    const phone = startPhone({
      // Skips the bottom sheet for the speech language, which also has a “Continue” button.
      disk: await createOnboardedDisk({ userProperties: { speechToTextLanguageModalShown: true } }),
      platform: 'android',
      clock,
      fetch: (address, options) =>
        address.startsWith('/') ? fetch(server.address + address, options) : new Promise(() => {}),
    });
    await wait(() => expect(phone.visibleTexts()).toContain('Add Meal'));
    const user = createRandomUser(phone, clock, makeRandom(Number(process.env.SEED ?? 7)));

    for (let run = 0; run < RUNS; run++) {
      user.done.length = 0;
      try {
        for (let step = 0; step < STEPS; step++) await user.step();
        await user.goHome();
        await wait(() =>
          expect(readDiary(phone).sort()).toEqual(
            [...user.diary].map(([mark, day]) => `${mark} on ${day}`).sort(),
          ),
        );
      } catch (error) {
        error.message = `Run ${run}: ${user.done.join(', ')}\n${error.message}`;
        throw error;
      }
    }
    phone.stop();
    expect(phone.errors).toEqual([]);
  },
  RUNS * 20_000,
);
