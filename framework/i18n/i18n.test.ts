/*
 * Checks which locale a device language selects, how texts are formatted, and what happens when a
 * locale loads slowly or fails. `start` gives each test its own module instance with small
 * in-memory locales and returns once `ready` has resolved. The mocked device locale is read from a
 * shared object that `start` fills beforehand. Tests about failed loads use fake timers to pass
 * the retry delay of three seconds.
 */
import { beforeEach, describe, expect, test, vi } from 'vitest';
import { type LocaleLoaders } from './i18n';

const device = vi.hoisted(() => ({ locale: 'en-US' }));
vi.mock('@/platform/device/deviceLocale', () => ({ getDeviceLocale: () => device.locale }));

const createLocale = (name: string) => async () => ({
  default: { name, dish: 'Log {{title}}', count: '{{count}} g', list: { 0: 'first' } },
});

/**
 * Each locale's `name` is its own code, so `t('name')` tells which locale is in use.
 */
const locales: LocaleLoaders = Object.fromEntries(
  ['en', 'pt', 'pt_br', 'he', 'fi', 'nb'].map(code => [code, createLocale(code)]),
);

/** Loads a new instance of the module, since locales are registered only once. */
async function start(locale: string, registered = locales, report = vi.fn()) {
  // Clears the registered locales, the i18next instance and the flag for the reported missing
  // language, which all live in module variables.
  vi.resetModules();
  device.locale = locale;
  const { i18n } = await import('./i18n');
  i18n.loadLocales(registered, report);
  await i18n.ready;
  // The keys of these small locales are not among the app's typed keys.
  const t = i18n.t as unknown as (key: string, values?: object) => string;
  return { i18n, t, report };
}

beforeEach(() => {
  vi.restoreAllMocks();
  vi.useRealTimers();
});

// Codes are compared whole: `fil-PH` becomes `fil_ph`, then `fil`, and must not match `fi`.
describe('the locale for a language', () => {
  test.each([
    ['pt-BR', 'pt_br'],
    ['pt-BR-u-mu-celsius', 'pt_br'],
    ['pt-AO', 'pt'],
    ['en_US', 'en'],
    ['nb-NO', 'nb'],
    ['iw_IL', 'he'],
    ['fil-PH', 'en'],
    ['zh-Hans-CN', 'en'],
    ['', 'en'],
  ])('%s uses %s', async (locale, name) => {
    const { t } = await start(locale);
    expect(t('name')).toBe(name);
  });

  test('reports a missing device language once', async () => {
    const { i18n, report } = await start('');
    await i18n.changeLanguage('');
    expect(report).toHaveBeenCalledTimes(1);
  });
});

describe('a translation', () => {
  test('inserts values unchanged and keeps placeholders without a value', async () => {
    const { t } = await start('en');
    // Escaping, nesting, a second interpolation or a replacement pattern like `$&` would each
    // alter this value.
    const title = '<b>Fish & $t(name) {{count}} $& chips</b>';
    expect(t('dish', { title })).toBe(`Log ${title}`);
    expect(t('dish')).toBe('Log {{title}}');
    expect(t('count', { count: 1 })).toBe('1 g');
    expect(t('list.0')).toBe('first');
  });

  test('keeps a number on one line with its percent sign and its thousands', async () => {
    const fi = { default: { done: '{{value}} % tehty', steps: 'Yli 10 000 askelta 2 kertaa' } };
    const { t } = await start('fi', { ...locales, fi: async () => fi });
    expect(t('done', { value: 85 })).toBe('85\u00a0% tehty');
    // Without a percent sign, a space is joined only if exactly three digits follow it, so the one
    // after `2` stays ordinary.
    expect(t('steps')).toBe('Yli 10\u00a0000 askelta 2 kertaa');
  });

  test('does not fall back to English if it is missing', async () => {
    // The empty object still counts as a loaded locale, and `fi` resolves to itself as its
    // fallback, so the key is shown.
    const { t } = await start('fi', { ...locales, fi: async () => ({ default: {} }) });
    expect(t('name')).toBe('name');
  });
});

describe('changing the language', () => {
  test('loads a locale when it is first used', async () => {
    const load = vi.fn(createLocale('fi'));
    const { i18n, t } = await start('en', { ...locales, fi: load });
    expect(load).not.toHaveBeenCalled();
    await i18n.changeLanguage('fi');
    await i18n.changeLanguage('en');
    await i18n.changeLanguage('fi');
    expect(t('name')).toBe('fi');
    expect(load).toHaveBeenCalledTimes(1);
  });

  test('applies the last of two changes, even if the first one loads slowly', async () => {
    let finish = () => {};
    const slow = () => new Promise<void>(resolve => (finish = resolve)).then(createLocale('fi'));
    const { i18n, t } = await start('en', { ...locales, fi: slow });
    const first = i18n.changeLanguage('fi');
    await i18n.changeLanguage('he');
    finish();
    // By now `he` is selected, so the first call stores the `fi` texts but doesn't switch to them.
    await first;
    expect(t('name')).toBe('he');
  });

  /** Rejects the given number of times before it loads. */
  function unreachable(name: string, failures: number) {
    const load = createLocale(name);
    // With 2 failures, the calls see 2, 1 and 0, so the third one loads.
    return async () => {
      if (failures-- > 0) throw new Error('offline');
      return load();
    };
  }

  test('keeps the current language until the new one is loaded', async () => {
    vi.useFakeTimers();
    const { i18n, t } = await start('nb', { ...locales, fi: unreachable('fi', 3) });
    await expect(i18n.changeLanguage('fi')).rejects.toThrow('offline');
    expect(t('name')).toBe('nb');
    // Attempts follow after 3, 6 and 9 seconds; the first two fail, and the last one switches to
    // `fi`.
    await vi.advanceTimersByTimeAsync(20_000);
    expect(t('name')).toBe('fi');
  });

  test('uses English at launch until the language is loaded', async () => {
    vi.useFakeTimers();
    const unreliable = { ...locales, fi: unreachable('fi', 2), en: unreachable('en', 1) };
    const started = start('fi', unreliable);
    // `start` can't be awaited first: `ready` waits for English, whose second attempt needs this
    // timer. `fi` fails again at 3 seconds and loads at 6.
    await vi.advanceTimersByTimeAsync(3000);
    const { i18n, t } = await started;
    expect(t('name')).toBe('en');
    await vi.advanceTimersByTimeAsync(20_000);
    expect(t('name')).toBe('fi');
    expect(i18n.language).toBe('fi');
  });
});
