import { expect, test, vi } from 'vitest';
import { CountryCodeUtils } from './CountryCodeUtils';
import { StoreInfoAndroid, StoreInfoIOS } from './StoreInfo';

test.each([
  ['DEU', 'DE'],
  ['GBR', 'GB'],
  ['XKX', 'XK'],
  ['ANT', 'AN'],
  ['deu', undefined],
  ['ZZZ', undefined],
])('%s is %s', (iso3, iso2) => {
  expect(CountryCodeUtils.ISO3toISO2(iso3)).toBe(iso2);
});

test("reads the App Store's country until it is a known one, and caches that", async () => {
  const getCountryCode = vi.fn().mockResolvedValueOnce('ZZZ').mockResolvedValue('FRA');
  const info = new StoreInfoIOS({ getCountryCode });

  expect(await info.getCountryCode()).toBeUndefined();
  expect(await info.getCountryCode()).toBe('FR');
  expect(await info.getCountryCode()).toBe('FR');
  expect(getCountryCode).toHaveBeenCalledTimes(2);
});

test('does not query the Play Store again after an error', async () => {
  const getCountryCode = vi.fn().mockRejectedValue(new Error('offline'));
  const info = new StoreInfoAndroid({ getCountryCode });

  await expect(info.getCountryCode()).rejects.toThrow('offline');
  await expect(info.getCountryCode()).rejects.toThrow('Unable to get billing config|client');
  expect(getCountryCode).toHaveBeenCalledTimes(1);
});
