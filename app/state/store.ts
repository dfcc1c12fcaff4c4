import { useDispatch, useSelector } from 'react-redux';
import { DeviceDataAccess } from '@/platform/device/deviceDataAccess';
import { reportError } from '@/platform/errors/errors';
import { isInForeground, waitForForeground } from '@/platform/foreground';
import { restartApp } from '@/platform/launch/restart';
import { openStorage } from '@/platform/storage/storage';
import { type AppendOnlyStorage } from '@/platform/storage/types';
import { createStore, persist } from './createStore';
import { deleteOldOrphans } from './photos/photos';
import { type RootState } from './rootReducer';
import { type Persistor } from './persistence/persistor';
import { runAfterStartup } from './runAfterStartup';

export const store = createStore();

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

/** Whether a locked phone keeps the stored data to itself; without any it doesn't matter. */
async function isLocked(storage: AppendOnlyStorage) {
  try {
    return (await DeviceDataAccess.isDeviceDataAccessible()) !== true && (await storage.exists());
  } catch (error) {
    // Reading will fail too, and leave the store unreadable.
    reportError(error);
    return false;
  }
}

async function startPersistence(): Promise<Persistor> {
  const storage = openStorage('persistStore', 'persist-trivelon');
  while (await isLocked(storage)) await waitForForeground();

  // Its screens, timers and drafts belong to data that are gone.
  const persistor = persist(store, storage, () => void restartApp());
  await persistor.restore();
  // Started in the background, the app may not have been allowed to read yet.
  while (persistor.getStatus() === 'unreadable' && !isInForeground()) {
    await waitForForeground();
    await persistor.restore();
  }
  if (persistor.getStatus() === 'saved') {
    runAfterStartup(
      () => void deleteOldOrphans(store.getState, persistor.isIntact).catch(reportError),
    );
  }
  return persistor;
}

let started: Promise<Persistor> | undefined;

/**
 * Restores the store and from then on saves it. While a locked phone keeps the stored data to
 * itself, it is asked again whenever the app comes to the foreground. Look at the result's status
 * before showing anything that takes entries: an `unreadable` store is empty.
 */
export const getPersistor = () => (started ??= startPersistence());
