import { useDispatch, useSelector } from 'react-redux';
import { DeviceDataAccess } from '@/platform/device/deviceDataAccess';
import { reportError } from '@/platform/errors/errors';
import { isInForeground, waitForForeground } from '@/platform/foreground';
import { restartApp } from '@/platform/launch/restart';
import { openStorage } from '@/platform/storage/storage';
import { type LogStorage } from '@/platform/storage/types';
import { createStore, persist } from './createStore';
import { deleteOldOrphans } from './photos/photos';
import { type RootState } from './rootReducer';
import { type Persistor } from './persistence/persistor';
import { runAfterStartup } from './runAfterStartup';

export const store = createStore();

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

/** Whether stored data can't be read because the phone is locked. */
async function isLocked(storage: LogStorage) {
  try {
    return (await DeviceDataAccess.isDeviceDataAccessible()) !== true && (await storage.exists());
  } catch (error) {
    // Reading will fail, too, and make the store `unreadable`.
    reportError(error);
    return false;
  }
}

async function startPersistence(): Promise<Persistor> {
  const storage = openStorage('persistStore', 'persist-trivelon');
  while (await isLocked(storage)) await waitForForeground();

  // Restarts if another tab deletes all data, since open screens and timers still refer to it.
  const persistor = persist(store, storage, () => void restartApp());
  await persistor.restore();
  // An app that was started in the background may not be allowed to read yet.
  while (persistor.status.get() === 'unreadable' && !isInForeground()) {
    await waitForForeground();
    await persistor.restore();
  }
  if (persistor.status.get() === 'saved') {
    runAfterStartup(
      () => void deleteOldOrphans(store.getState, persistor.isIntact).catch(reportError),
    );
  }
  return persistor;
}

let persistorPromise: Promise<Persistor> | undefined;

/**
 * Restores the store on the first call, and saves it from then on. Waits while the phone is locked.
 * Check the status before rendering forms: an `unreadable` store is empty.
 */
export const getPersistor = () => (persistorPromise ??= startPersistence());
