import { useDispatch, useSelector } from 'react-redux';
import { DeviceDataAccess } from '@/platform/deviceDataAccess';
import { reportError } from '@/platform/errors';
import { nextForeground } from '@/platform/foreground';
import { openLineStorage } from '@/platform/storage/storage';
import { createStore, persist } from './createStore';
import { type RootState } from './rootReducer';
import { type Persistor } from './storeFile/persistor';

export const store = createStore();

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch.withTypes<typeof store.dispatch>();

const storage = () => openLineStorage('persistStore', 'persist-trivelon');

async function startPersistence(): Promise<Persistor> {
  const lines = storage();
  const canBeRead = async () => {
    try {
      return !(await lines.exists()) || (await DeviceDataAccess.isDeviceDataAccessible()) === true;
    } catch (error) {
      reportError(error);
      return false;
    }
  };
  while (!(await canBeRead())) await nextForeground();

  const persistor = persist(store, lines);
  await persistor.restore();
  void retryRestoring(persistor);
  return persistor;
}

async function retryRestoring(persistor: Persistor) {
  while (persistor.getStatus() === 'unreadable') {
    await nextForeground();
    await persistor.restore();
  }
}

let started: Promise<Persistor> | undefined;

/**
 * Restores the store and from then on saves it. While a locked phone keeps the stored data to
 * itself, it is asked again whenever the app comes to the foreground. Look at the result's status
 * before showing anything that takes entries: an `unreadable` store is empty.
 */
export const getPersistor = () => (started ??= startPersistence());
