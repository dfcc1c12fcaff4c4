import { beforeEach, expect, it, vi } from 'vitest';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { HOME_TABBAR, NavigationStack, NavigatorScreens } from '@/app/ui/navigation/routes';
import { DeepLinkQueue } from './DeepLinkQueue';
import { handleAdjustDeferredDeeplink } from './deferredDeeplink';

const navigation = vi.hoisted(() => ({
  isReady: () => true,
  dispatch: vi.fn(),
  navigate: vi.fn(),
  getCurrentRoute: vi.fn(() => undefined as unknown),
  getRootState: () => ({ routes: [] }),
}));
const remoteConfig = vi.hoisted(() => ({ isHardUpdate: false }));

vi.mock('@/platform/errors/errors', () => ({ reportError: vi.fn() }));
vi.mock('@/app/ui/navigation/navigationRef', () => ({ navigationRef: navigation }));
vi.mock('@/framework/remoteConfig/RemoteConfig', () => ({
  RemoteConfig: { getValueLikeBoolean: () => remoteConfig.isHardUpdate },
}));

const waitForQueue = () => new Promise(resolve => setTimeout(resolve));

async function open(url: string) {
  navigation.dispatch.mockClear();
  navigation.navigate.mockClear();
  DeepLinkQueue.enqueue(url);
  await waitForQueue();
  return navigation.dispatch.mock.lastCall?.[0]?.payload;
}

beforeEach(async () => {
  store.dispatch(Actions.Root.update(Root.app));
  navigation.getCurrentRoute.mockReturnValue(undefined);
  remoteConfig.isHardUpdate = false;
});

it('queues links until the store and navigation are ready, and keeps their order', async () => {
  DeepLinkQueue.enqueue('trivelon://christmas-challenge');
  DeepLinkQueue.enqueue('trivelon://streak-challenge');
  DeepLinkQueue.setNavReady();
  await waitForQueue();
  expect(navigation.dispatch).not.toHaveBeenCalled();

  DeepLinkQueue.setReduxReady();
  await waitForQueue();
  const opened = navigation.dispatch.mock.calls.map(([action]) => action.payload.params.screen);
  expect(opened).toEqual([NavigatorScreens.Streak, NavigatorScreens.StreakCompleted]);
});

it.each([
  ['trivelon://stories/sugar', NavigatorScreens.StoriesInner, { storyId: 'sugar' }],
  ['trivelon://meal-input-entry/describe', NavigatorScreens.MealInputEntry, { mode: 'describe' }],
  ['trivelon://meal-input-entry/teleport', NavigatorScreens.MealInputEntry, { mode: undefined }],
  ['trivelon://meal-plan?trigger=Push', NavigatorScreens.MealPlan, { trigger: 'Push' }],
  ['trivelon://meal-plan?trigger=push', NavigatorScreens.MealPlan, { trigger: undefined }],
  ['TRIVELON://meal-plan/#x', NavigatorScreens.MealPlan, { trigger: undefined }],
])('opens %s', async (url, screen, params) => {
  const payload = await open(url);
  expect(payload).toMatchObject({ name: NavigationStack.App, params: { screen, params } });
});

it('links can’t close the update screen while a remote flag requires the update', async () => {
  expect(await open('trivelon://update-request/true')).toMatchObject({
    name: NavigatorScreens.UpdateRequest,
  });
  const params = { isHardUpdate: 'true' };
  navigation.getCurrentRoute.mockReturnValue({ name: NavigatorScreens.UpdateRequest, params });
  expect(await open('trivelon://main')).toBeDefined();
  remoteConfig.isHardUpdate = true;
  expect(await open('trivelon://main')).toBeUndefined();
});

it('doesn’t open app screens during onboarding', async () => {
  store.dispatch(Actions.Root.reset());
  expect(await open('trivelon://weight')).toBeUndefined();
});

it('finds the app link in a deferred deep link', async () => {
  const received = vi.spyOn(AnalyticsEvents.Web2App, 'adjustDeferredDeeplinkReceived');
  navigation.dispatch.mockClear();
  const link = encodeURIComponent('trivelon://main');
  handleAdjustDeferredDeeplink(`https://x.y/?deep_link=other%3A%2F%2Fa&deeplink=${link}`);
  handleAdjustDeferredDeeplink('https://x.y/?deep_link=other%3A%2F%2Fa');
  await waitForQueue();
  expect(navigation.dispatch).toHaveBeenCalledTimes(1);
  expect(received.mock.calls).toEqual([
    [{ hasResolvedDeeplink: true, resolvedScheme: 'trivelon' }],
    [{ hasResolvedDeeplink: false, resolvedScheme: undefined }],
  ]);
});

it('withstands 10,000 malicious links and only opens known routes', async () => {
  let seed = 7;
  const random = (below: number) => (seed = (seed * 48271) % 2147483647) % below;
  const pick = <T>(list: readonly T[]) => list[random(list.length)] as T;
  const schemes = ['trivelon://', 'trivelon:', 'http://', 'javascript:', 'file://', 'TRIVELON://'];
  const parts = [
    ...['main', 'weight', 'stories', 'meal-plan', 'meal-input-entry', 'update-request'],
    ...[
      '..',
      '%',
      '%E0%A4%A',
      '__proto__',
      'constructor',
      '\u0000',
      '🦆',
      'a'.repeat(5000),
      ':',
      '',
    ],
  ];
  const queries = [
    '',
    '?trigger=%%',
    '?trigger[]=Push',
    `?token=${'9'.repeat(3000)}`,
    '?&&==',
    '#?',
  ];
  const before = store.getState();

  for (let count = 0; count < 10_000; count++) {
    const path = Array.from({ length: random(6) }, () => pick(parts)).join('/');
    DeepLinkQueue.enqueue(pick(schemes) + path + pick(queries));
  }
  // Waits for the queue. The valid link ensures that there is a navigation to check.
  await vi.waitFor(async () => {
    await open('trivelon://streak-challenge');
    expect(navigation.dispatch).toHaveBeenCalled();
  });

  const routeNames = [NavigationStack.App, HOME_TABBAR, NavigatorScreens.UpdateRequest] as string[];
  expect(
    navigation.dispatch.mock.calls.every(([{ payload }]) => routeNames.includes(payload.name)),
  ).toBe(true);
  expect(store.getState()).toBe(before);
});
