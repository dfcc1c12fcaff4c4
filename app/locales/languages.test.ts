import dayjs from 'dayjs';
import { beforeAll, expect, test, vi } from 'vitest';
import { i18n } from '@/framework/i18n/i18n';
import { setPageLanguage } from '@/platform/device/pageLanguage';
import { LanguageUtils } from './languages';

const device = vi.hoisted(() => ({ locale: 'en-US' }));
vi.mock('@/platform/device/pageLanguage', () => ({ setPageLanguage: vi.fn() }));
vi.mock('@/platform/device/deviceLocale', () => ({ getDeviceLocale: () => device.locale }));

const createLoader = (loadDateLocale: () => Promise<unknown>) => () =>
  loadDateLocale().then(() => ({ default: {} }));

beforeAll(() =>
  i18n.loadLocales(
    {
      en: createLoader(async () => {}),
      nb: createLoader(() => import('dayjs/locale/nb')),
      no: createLoader(() => import('dayjs/locale/nb')),
      fr: createLoader(() => import('dayjs/locale/fr')),
      pt_br: createLoader(() => import('dayjs/locale/pt-br')),
      sr: createLoader(() => import('dayjs/locale/sr-cyrl')),
    },
    () => {},
  ),
);

test.each([
  ['nb_NO', 'nb', 'nb'],
  ['pt-BR', 'pt_br', 'pt_br'],
  ['es-MX', 'es_mx', 'es_mx'],
  ['es-AR', 'es', 'es'],
  ['bg-BG', 'bg', 'en'],
  ['fil-PH', 'en', 'en'],
  ['zh-CN', 'en', 'en'],
])(
  'on a device set to %s, the app starts in %s and speech recognition in %s',
  (locale, code, speech) => {
    device.locale = locale;
    expect(LanguageUtils.getLanguageCode()).toBe(code);
    expect(LanguageUtils.getSpeechLanguageCode()).toBe(speech);
  },
);

test.each([
  ['no', 'nb'],
  ['pt-BR', 'pt-br'],
  ['fr_ca', 'fr'],
  ['sr', 'sr-cyrl'],
  ['xx', 'en'],
])('changes the Day.js locale together with the language %s', async (code, dateLocale) => {
  await LanguageUtils.changeLanguage(code);
  expect(dayjs.locale()).toBe(dateLocale);
});

test.each([
  ['pt_br', 'pt-br'],
  ['fil', 'en'],
])('for %s, the page language is %s', async (code, language) => {
  await LanguageUtils.changeLanguage(code);
  expect(setPageLanguage).toHaveBeenLastCalledWith(language);
});

test('falls back from the stored language to the device’s', () => {
  device.locale = 'de-AT';
  expect(LanguageUtils.getCurrentLanguageData('es_mx')).toEqual({
    code: 'es-MX',
    name: 'Español (México)',
    emoji: '🇲🇽',
    fullCode: 'es-MX',
  });
  expect(LanguageUtils.getCurrentLanguageData(undefined).code).toBe('de');
});
