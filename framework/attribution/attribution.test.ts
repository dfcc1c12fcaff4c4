import { expect, test, vi } from 'vitest';
import { Analytics } from '@/framework/analytics/Analytics';
import { attributionClient } from '@/platform/attribution/attribution';
import { AttributionService, getUrlScheme } from './AttributionService';

test.each([
  ['trivelon://main', 'trivelon'],
  ['no colon', 'unknown'],
  [':first', 'unknown'],
])('the scheme of "%s" is %s', (url, scheme) => {
  expect(getUrlScheme(url)).toBe(scheme);
});

test('does not start without an API key', () => {
  const start = vi.spyOn(attributionClient, 'start');
  AttributionService.init('');
  AttributionService.start('install');
  expect(start).not.toHaveBeenCalled();
});

test('a failing link handler does not prevent the device ID from being set', async () => {
  vi.spyOn(console, 'warn').mockImplementation(() => {});
  const start = vi.spyOn(attributionClient, 'start');
  const setUser = vi.spyOn(Analytics, 'setUserProperties');
  const handle = vi.fn(() => {
    throw new Error('no such screen');
  });

  AttributionService.init('key', '', handle);
  AttributionService.start('install');
  const settings = start.mock.calls[0]![0];
  settings.onDeferredDeeplink?.('trivelon://main');
  settings.onSessionTracked('device');
  expect(handle).toHaveBeenCalledWith('trivelon://main');
  expect(setUser).toHaveBeenCalledWith({ adid: 'device' });
});
