import { configureStore } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { type PBConfig } from './PBConfig';

const SECOND = 1000;

/** The response of all simulated external services: pending, rejected or invalid. */
const services = vi.hoisted(() => ({ respond: (): Promise<unknown> => new Promise(() => {}) }));
vi.mock('@/platform/appStore/storeVersion', () => ({
  checkStoreVersion: () => services.respond(),
}));
vi.mock('@/platform/appStore/storeInfo', () => ({
  storeInfoModule: { getCountryCode: () => services.respond() },
}));
vi.mock('@/platform/remoteConfig/remoteConfig', () => ({
  remoteConfigClient: {
    setDefaults: () => services.respond(),
    fetchAndActivate: () => services.respond(),
    getLastFetchStatus: () => 'success',
    getValue: () => ({ value: '<html>', source: 'remote' }),
  },
}));

/** A new app launch with a persisted store. */
async function startProcess(preloadedState?: object) {
  vi.resetModules();
  const { PBLifecycle } = await import('./PBLifecycle');
  const { PBReducers } = await import('./redux/PBRedux');
  const { Analytics } = await import('./analytics/Analytics');
  const { Notifications } = await import('./notifications/Notifications');
  const { SessionLaunchContext, SessionLaunchPromiseCase } =
    await import('./sessions/SessionLaunchContext');
  const store = configureStore({ reducer: PBReducers, preloadedState });
  const spies = {
    track: vi.spyOn(Analytics, 'track'),
    setUserId: vi.spyOn(Analytics, 'setUserId'),
    generate: vi.spyOn(Notifications, 'generate'),
    completeCase: vi.spyOn(SessionLaunchContext, 'completeCase'),
  };
  const config: PBConfig = {
    locales: { en: async () => ({ default: {} }) },
    appName: 'trivelon',
    store,
    bundleInfo: { iosBundleId: '1', androidPackageName: 'com.example' },
    isTestingVersion: false,
    analytics: { providers: [{ type: 'posthog', apiKey: '' }] },
    remoteConfigExperimentsKey: 'experiments',
  };
  return {
    store,
    ...spies,
    isLaunchReported: () =>
      spies.completeCase.mock.calls.some(([name]) => name === SessionLaunchPromiseCase.Local),
    start(changes?: Partial<PBConfig>) {
      PBLifecycle.init({ ...config, ...changes });
      PBLifecycle.onReduxPersistCompleted({
        installId: 'install',
        defaultRemoteConfig: { experiments: '{}' },
      });
    },
  };
}

beforeEach(() => {
  vi.useFakeTimers();
  vi.spyOn(console, 'warn').mockReturnValue();
});

test.each([
  ['hangs', () => new Promise(() => {})],
  ['is unreachable', () => Promise.reject(new Error('offline'))],
  ['returns invalid data', () => Promise.resolve('<html>')],
])('launches even if every external service %s', async (_, respond) => {
  services.respond = respond;
  const app = await startProcess();
  app.start();
  await vi.advanceTimersByTimeAsync(3 * SECOND);
  expect(app.isLaunchReported()).toBe(true);
  expect(app.store.getState().feedback.launchingCount).toBe(1);
});

test('a failing service does not stop the others', async () => {
  services.respond = () => Promise.resolve('fine');
  const app = await startProcess();
  const broken = () => {
    throw new Error('broken');
  };
  app.setUserId.mockImplementation(broken);
  app.track.mockImplementation(broken);
  app.start({ locales: null as unknown as PBConfig['locales'] });
  await vi.advanceTimersByTimeAsync(3 * SECOND);
  expect(app.generate).toHaveBeenCalledOnce();
  expect(app.store.getState().pbNonPersistent.remoteConfigFetchingStatus).toBe('success');
});

test('assigns all events to the signed-in user, including the first one', async () => {
  const session = { lastActiveAt: null, lastSessionStartedAt: 5 };
  const app = await startProcess({ session, auth: { user: { id: 'ann' } } });
  app.start();
  expect(app.setUserId).toHaveBeenCalledWith('ann');
  expect(app.track).toHaveBeenCalledWith('Splash Screen Shown', { isFirstStart: false });
  expect(app.setUserId.mock.invocationCallOrder[0]).toBeLessThan(
    app.track.mock.invocationCallOrder[0]!,
  );
});
