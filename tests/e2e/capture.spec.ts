/*
 * Checks entering a meal by text and by speech, and what happens to the input when the mode
 * changes, recognition fails or the user leaves. Speech runs against a fake that the page installs
 * as `SpeechRecognition`. Starting it publishes the instance as `globalThis.recognizer`, through
 * which the tests send results, pauses and errors to the handlers of the app. Further tests cover
 * the question for the speech language, the scrolling of the mode tabs, and browsers without
 * speech recognition.
 */
import { type Page } from '@playwright/test';
import { expect, test } from './fixtures';
import { updateUserProperties, enableCardLayout, modeTab, openEntry } from './mealEntry';
import { openLink, openScreen } from './appDriver';
import { seedStore } from './storedState';

const LOG_FOOD = 'Log Food';

const field = (page: Page) => page.getByRole('textbox', { name: 'DESCRIBE YOUR MEAL' });

test('a described meal is recognised, logged and shown on the home screen', async ({ page }) => {
  await openEntry(page);
  await modeTab(page, 'Describe').click();
  await field(page).fill('2 eggs and a slice of toast');

  // Switching modes keeps the text.
  for (const modeName of ['Manual', 'Photo', 'Describe']) {
    await modeTab(page, modeName).click();
    await expect(modeTab(page, modeName)).toHaveAttribute('aria-selected', 'true');
  }
  await expect(field(page)).toHaveValue('2 eggs and a slice of toast');

  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: LOG_FOOD }).click();
  await expect(page.getByRole('tablist')).toBeVisible();
  await expect(page.getByText(/egg/i).first()).toBeVisible();
});

test('a failed description can be edited, and persists when a link opens another mode', async ({
  page,
  server,
  errors,
}) => {
  await openEntry(page);
  await modeTab(page, 'Describe').click();
  await field(page).fill('2 egs');
  // The failure only concerns the next request. Normal answers are restored before the text is
  // edited.
  await server.mockRecognition({ answer: 'status500' });
  await page.getByRole('button', { name: 'Continue' }).click();
  await page.getByRole('button', { name: 'OK' }).click();
  await server.mockRecognition();
  await page.getByRole('button', { name: 'Describe Food' }).click();
  await expect(field(page)).toHaveValue('2 egs');
  await field(page).fill('2 eggs');
  // The describe mode is active at first, so the link to the manual mode comes first. In the other
  // order, the first link would change nothing.
  for (const [link, name] of [
    ['manual', 'Manual'],
    ['describe', 'Describe'],
  ] as const) {
    await openLink(page, `meal-input-entry/${link}`);
    await expect(modeTab(page, name)).toHaveAttribute('aria-selected', 'true');
  }
  await expect(field(page)).toHaveValue('2 eggs');
  errors.length = 0;
});

/** The active speech recogniser. Tests send its events. */
declare global {
  // Only `var` declares a property of `globalThis`; `let` and `const` would not. The template type
  // admits handlers such as `onresult` and `onend`.
  var recognizer: ({ lang: string } & Record<`on${string}`, (event: object) => void>) | undefined;
}

/**
 * Runs in the page, where Playwright sends only its source text, so it can’t use anything from
 * this module.
 */
function fakeSpeechRecognition() {
  class Recognizer {
    start() {
      // Published on start rather than on creation, so that a defined `recognizer` means that the
      // app is listening.
      Object.assign(globalThis, { recognizer: this });
    }
    abort() {
      // Clears the global without sending an event, which lets tests notice that the app has
      // stopped listening.
      globalThis.recognizer = undefined;
    }
  }
  Object.assign(globalThis, { SpeechRecognition: Recognizer });
}

async function sendSpeechEvent(page: Page, name: 'result' | 'end' | 'error', event: object = {}) {
  // After a pause the app has to start a recogniser again, so an event may need to wait for it.
  await page.waitForFunction(() => globalThis.recognizer);
  await page.evaluate(
    ([handler, detail]) => {
      const activeRecognizer = globalThis.recognizer;
      // A result leaves the recogniser active, while an end or error finishes it. The global is
      // cleared before the handler runs: if the handler starts a new recogniser at once, clearing
      // afterwards would remove the new one.
      if (handler !== 'onresult') globalThis.recognizer = undefined;
      activeRecognizer?.[handler]?.(detail);
    },
    [`on${name}`, event] as const,
  );
}

/**
 * Imitates the nested lists of the Web Speech API, in which the text is at
 * `results[0][0].transcript` and `isFinal` belongs to the result around it.
 */
const sendTranscript = (page: Page, transcript: string, isFinal = true) =>
  sendSpeechEvent(page, 'result', { resultIndex: 0, results: [{ 0: { transcript }, isFinal }] });

const microphone = (page: Page) => page.getByRole('button', { name: 'Voice Input' });
const done = (page: Page) => page.getByRole('button', { name: 'Done' });

test.describe('speech input', () => {
  test.beforeEach(async ({ page, context }) => {
    await context.grantPermissions(['camera', 'microphone']);
    // An init script only takes effect when a page loads, so it’s added before the app opens.
    await page.addInitScript(fakeSpeechRecognition);
    await openEntry(page);
    await modeTab(page, 'Describe').click();
    // Each test of this group therefore starts while the app is listening.
    await microphone(page).click();
  });

  test('joins results across pauses, and recognises the meal', async ({ page }) => {
    await sendTranscript(page, 'five pizzas');
    // Discards the text so far, so "five pizzas" must be missing from the final value below.
    await page.getByRole('button', { name: 'Try Again' }).click();
    await expect(page.getByText('five pizzas')).toBeHidden();

    await sendTranscript(page, '200 g rice');
    // This result isn’t final when the recogniser ends, but its words must be kept.
    await sendTranscript(page, 'and 100 g', false);
    await sendSpeechEvent(page, 'end');
    // Waits until the app has started a new recogniser after the pause.
    await sendTranscript(page, 'chicken breast');
    await done(page).click();
    // The three parts, "200 g rice", "and 100 g" and "chicken breast", are joined with single
    // spaces.
    await expect(field(page)).toHaveValue('200 g rice and 100 g chicken breast');
    expect(await page.evaluate(() => globalThis.recognizer)).toBeUndefined();

    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByText('Rice And Chicken Breast')).toBeVisible();
  });

  test('after silence there is nothing to send, and the microphone is available again', async ({
    page,
  }) => {
    await sendSpeechEvent(page, 'error', { error: 'no-speech' });
    await done(page).click();
    await expect(microphone(page)).toBeVisible();
    await expect(page.getByRole('button', { name: 'Continue' })).toBeHidden();
  });

  test('text typed after a silent dictation counts as text', async ({ page }) => {
    await sendTranscript(page, 'two eggs');
    await done(page).click();
    // Removes the dictated text, so that nothing from the first dictation remains when the second
    // one stays silent.
    await field(page).fill('');
    await microphone(page).click();
    await sendSpeechEvent(page, 'error', { error: 'no-speech' });
    await done(page).click();
    await field(page).fill('200 g rice');
    await page.getByRole('button', { name: 'Continue' }).click();
    await expect(page.getByRole('button', { name: LOG_FOOD })).toBeVisible();

    const events = await page.evaluate(() => globalThis.__dovu?.events ?? []);
    const propertiesOf = (event: string) => events.find(({ name }) => name === event)?.properties;
    // The microphone was used twice, but the text that is sent was typed, so the mode must not be
    // speech.
    expect(propertiesOf('[Meal] Start Analyze')).toEqual({ mode: 'Text' });
    // The raw response, before the app parses it.
    expect(propertiesOf('[First 3 Meals] Result Shown')).toHaveProperty('response.foodName');
  });

  test('reports an error, and keeps the text so far', async ({ page }) => {
    await sendTranscript(page, 'two eggs');
    // Unlike `no-speech` in the tests above, this error opens a message that has to be confirmed.
    await sendSpeechEvent(page, 'error', { error: 'network' });
    await expect(page.getByRole('heading', { name: 'Something went wrong' })).toBeVisible();
    await page.getByRole('button', { name: 'OK' }).click();
    await expect(field(page)).toHaveValue('two eggs');
  });

  test('switching modes stops the recogniser and keeps the text', async ({ page }) => {
    await sendTranscript(page, 'two eggs');
    await modeTab(page, 'Manual').click();
    // The test sends neither an end nor an error, so only `abort` can have cleared the global.
    await page.waitForFunction(() => !globalThis.recognizer);
    await modeTab(page, 'Describe').click();
    await expect(field(page)).toHaveValue('two eggs');
  });
});

test('asks for the speech language once, and passes it to the recogniser', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['camera', 'microphone']);
  await page.addInitScript(fakeSpeechRecognition);
  await openEntry(page);
  // With this flag off, the describe mode opens the question for the language.
  await updateUserProperties(page, { speechToTextLanguageModalShown: false });

  await modeTab(page, 'Describe').click();
  const sheet = page.getByRole('dialog', { name: 'Select a language for speech' });
  const language = sheet.getByRole('button', { name: 'English' });
  await language.click();
  // The sheet and, above it, the menu of languages.
  await expect(page.locator('dialog[open]')).toHaveCount(2);
  // Escape only closes the menu, not the sheet below it.
  await page.keyboard.press('Escape');
  // The button belongs to the sheet, so this click would fail if Escape had closed the sheet as
  // well.
  await language.click();
  await page.getByRole('menuitemradio', { name: 'Português (Brasil)' }).click();
  await sheet.getByRole('button', { name: 'Continue' }).click();
  await expect(sheet).toBeHidden();

  // Leaves the mode and returns, which must not ask again: an open sheet would block the
  // microphone below.
  await modeTab(page, 'Photo').click();
  await modeTab(page, 'Describe').click();
  await microphone(page).click();
  // The name chosen in the menu has to arrive as a language tag.
  await expect.poll(() => page.evaluate(() => globalThis.recognizer?.lang)).toBe('pt-BR');
});

test('doesn’t start the recogniser after the user leaves the question for the language', async ({
  page,
  context,
}) => {
  await context.grantPermissions(['camera', 'microphone']);
  await page.addInitScript(fakeSpeechRecognition);
  await openEntry(page);
  await page.goBack();
  await updateUserProperties(page, { speechToTextLanguageModalShown: false });
  // With the card layout, pressing the microphone also opens the question.
  await enableCardLayout(page);
  await openScreen(page, 'trivelon.mealInputEntry', { mode: 'describe', describeMode: 'text' });
  await microphone(page).click();
  await expect(page.getByRole('dialog')).toBeVisible();
  // Leaves while the question is still unanswered.
  await page.goBack();
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible();
  // A late start would come after the home screen is visible, so the test waits before it checks
  // that there is none.
  await page.waitForTimeout(500);
  expect(await page.evaluate(() => globalThis.recognizer)).toBeUndefined();
});

// Arabic is written from right to left, which mirrors the row of tabs and its scrolling.
for (const locale of ['en', 'ar']) {
  test.describe(locale, () => {
    test.use({ locale });

    test('a selected mode scrolls to the centre', async ({ page }) => {
      await seedStore(page, { root: 'app' });
      await page.goto('/');
      await expect(page.getByRole('tablist')).toBeVisible();
      await openScreen(page, 'trivelon.mealInputEntry', { mode: 'favorites' });
      const favoritesPosition = 2;
      for (const position of [favoritesPosition, 3, 0]) {
        const chip = page.getByRole('tab').nth(position);
        // The route already selects the favourites, so the first round checks the initial scroll
        // position without a click. The others check scrolling after a click.
        if (position !== favoritesPosition) await chip.click();
        await expect
          .poll(async () => {
            // Without a box, the defaults give a distance of 195, which is above the limit, so
            // polling goes on.
            const { x = 0, width = 0 } = (await chip.boundingBox()) ?? {};
            // The distance between the centre of the tab and that of a screen 390 px wide. A tab
            // at 145 with a width of 100 has its centre at 195, which gives 0.
            return Math.abs(x + width / 2 - 390 / 2);
          })
          .toBeLessThan(4);
      }
    });
  });
}

test('explains why speech input is unavailable, and allows typing', async ({ page }) => {
  await openEntry(page);
  await page.evaluate(() => {
    // Removes the standard and the prefixed name, as in a browser that supports neither.
    Object.assign(globalThis, { SpeechRecognition: undefined, webkitSpeechRecognition: undefined });
  });
  // The question for the speech language would be pointless, and must not open.
  await updateUserProperties(page, { speechToTextLanguageModalShown: false });
  await modeTab(page, 'Describe').click();
  await microphone(page).click();
  await expect(
    page.getByRole('heading', { name: 'Speech recognition is not available' }),
  ).toBeVisible();
  await page.getByRole('button', { name: 'OK' }).click();

  // Adds the recogniser without a reload, so the app has to look for it at each press. What is
  // missing now is the microphone permission, which this test doesn’t grant.
  await page.evaluate(fakeSpeechRecognition);
  await microphone(page).click();
  await expect(page.getByRole('heading', { name: 'Allow microphone' })).toBeVisible();
  await page.getByRole('button', { name: 'Cancel' }).click();
  await field(page).fill('two eggs');
  await expect(page.getByRole('button', { name: 'Continue' })).toBeVisible();
});
