import { bench, describe, vi } from 'vitest';

/** As many texts as in the app, which are parsed when the locale is loaded. */
const source = JSON.stringify(
  Object.fromEntries(
    Array.from({ length: 1990 }, (_, index) => [`key${index}`, `Text ${index} `.repeat(6)]),
  ),
);

const locales = (count: number) =>
  Object.fromEntries(
    ['en', ...Array.from({ length: count - 1 }, (_, index) => `x${index}`)].map(code => [
      code,
      async () => ({ default: JSON.parse(source) }),
    ]),
  );

describe('launch time with', () => {
  for (const count of [1, 37]) {
    const registered = locales(count);
    bench(`registered locales: ${count}`, async () => {
      vi.resetModules();
      const { i18n } = await import('./i18n');
      i18n.loadLocales(registered, () => {});
      await i18n.ready;
    });
  }
});
