import { afterEach, expect, it, vi } from 'vitest';
import { getDeviceLocale } from './deviceLocale';
import { getDeviceRegion } from './deviceRegion';
import { isFirstDayOfWeekSunday } from './firstWeekday';

afterEach(() => vi.unstubAllGlobals());

it.each([
  ['pt-BR', 'pt-BR', 'BR'],
  ['de-DE@euro', 'de-DE', 'DE'],
  ['C', 'en', ''],
  ['', 'en', ''],
])('the browser language "%s" is read as %s', (language, locale, region) => {
  vi.stubGlobal('navigator', { language });
  expect([getDeviceLocale(), getDeviceRegion()]).toEqual([locale, region]);
  expect(isFirstDayOfWeekSunday).not.toThrow();
});
