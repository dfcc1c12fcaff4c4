import 'fake-indexeddb/auto';
import { expect, it, vi } from 'vitest';
import { openStorage } from '@/platform/storage/storage';
import { Selectors } from './redux';
import { Root } from './root';
import { getPersistor, store } from './store';
import { writeStore } from '@/tests/writeStore';

const phone = vi.hoisted(() => ({ isAccessible: false, bringToFront: () => {} }));

vi.mock('@/platform/device/deviceDataAccess', () => ({
  DeviceDataAccess: { isDeviceDataAccessible: async () => phone.isAccessible },
}));
vi.mock('@/platform/foreground', () => ({
  isInForeground: () => true,
  waitForForeground: () => new Promise<void>(resolve => (phone.bringToFront = resolve)),
}));

it('retries at the next foreground if the phone is locked', async () => {
  const storage = openStorage('persistStore', 'persist-trivelon');
  const slices = { root: Root.app, userProperties: { calorieNorm: 2000 } };
  await writeStore(storage, slices);
  const opened = vi.fn();
  const persistor = getPersistor().then(opened);

  const wait = () => new Promise(resolve => setTimeout(resolve, 30));
  await wait();
  phone.bringToFront();
  await wait();
  expect(opened).not.toHaveBeenCalled();
  expect(Selectors.Root.getState(store.getState())).toBe(Root.onboarding);

  phone.isAccessible = true;
  phone.bringToFront();
  await persistor;
  expect(Selectors.Root.getState(store.getState())).toBe(Root.app);
});
