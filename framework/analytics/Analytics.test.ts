import { beforeEach, expect, test, vi } from 'vitest';

const clients = vi.hoisted(() => {
  const calls: unknown[][] = [];
  const recorder = (name: string) =>
    new Proxy(
      {},
      {
        get:
          (_, method) =>
          (...args: unknown[]) =>
            calls.push([name, method, ...args]),
      },
    );
  return { calls, recorder };
});
vi.mock('@/platform/analytics/posthog', () => ({
  createPostHogClient: (key: string) => clients.recorder(`posthog ${key}`),
}));
vi.mock('@/platform/analytics/amplitude', () => ({
  createAmplitudeClient: (_key: string, { instanceName }: { instanceName: string }) =>
    clients.recorder(instanceName),
}));
vi.mock('@/framework/storeInfo/countryCode', () => ({
  DEVICE_COUNTRY_CODE: 'DE',
  STORE_COUNTRY_CODE: 'AT',
}));

const countryCodes = { $device_country_code: 'DE', $store_country_code: 'AT' };

async function start(...providers: ['posthog' | 'amplitude', string][]) {
  vi.resetModules();
  const { Analytics } = await import('./Analytics');
  const { setSharedValues } = await import('@/framework/shared');
  setSharedValues({ INSTALL_ID: 'install' });
  Analytics.init(providers.map(([type, apiKey]) => ({ type, apiKey })));
  clients.calls.length = 0;
  return Analytics;
}

beforeEach(() => {
  vi.spyOn(console, 'warn').mockReturnValue();
  vi.useFakeTimers({ now: 1000 });
});

test('sends an event to Amplitude and the last PostHog provider in their own formats, without secrets', async () => {
  const Analytics = await start(
    ['amplitude', ''],
    ['amplitude', 'a'],
    ['posthog', 'x'],
    ['posthog', 'y'],
  );
  Analytics.track('Opened', {
    url: 'trivelon://web2app/install?install_token=abc&from=mail',
    note: 'write to ann@example.com',
  });
  const sent = {
    url: 'trivelon://web2app/install?install_token=[removed]&from=mail',
    note: 'write to [removed]',
  };
  expect(clients.calls).toEqual([
    ['analytics-instance-0', 'track', 'Opened', { ...sent, ...countryCodes }, { time: 1000 }],
    ['posthog y', 'capture', 'Opened', sent],
  ]);
});

test('identifies users, and registers installs as aliases', async () => {
  const Analytics = await start(['posthog', 'x']);
  Analytics.setUserId('install');
  Analytics.setUserId('ann');
  Analytics.logout();
  expect(clients.calls).toEqual([
    ['posthog x', 'alias', 'install'],
    ['posthog x', 'identify', 'ann', countryCodes],
    ['posthog x', 'reset'],
    ['posthog x', 'register', countryCodes],
    ['posthog x', 'alias', 'install'],
  ]);
});

test('sends nothing and does not throw without a key', async () => {
  const Analytics = await start(['posthog', '']);
  Analytics.track('Opened');
  Analytics.setUserId('ann');
  Analytics.logout();
  expect(clients.calls).toEqual([]);
});
