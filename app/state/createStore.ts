import { configureStore, type Middleware } from '@reduxjs/toolkit';
import { setAutoFreeze } from 'immer';
import { clearAllData } from '@/framework/redux/GlobalActions';
import { type LogStorage } from '@/platform/storage/types';
import { drafts } from './drafts';
import { logicSideMiddleware } from './middleware';
import { CURRENT_VERSION, migrate } from './migrations/migrations';
import { photoMiddleware } from './photos/photos';
import {
  sortComparers,
  recalculators,
  rootReducer,
  type RootState,
  getSavedSlices,
  slicesRestored,
} from './rootReducer';
import { createPersistor } from './persistence/persistor';
import { runAfterStartup } from './runAfterStartup';

// Freezing would traverse years of records on the first change after startup.
setAutoFreeze(false);

/** In development, Redux Toolkit's checks would parse and traverse all records on each change. */
const LARGE_SLICES = Object.keys(sortComparers);

export function createStore() {
  let onCleared = () => {};
  const clearingMiddleware: Middleware<object, RootState> = store => next => action => {
    const result = next(action);
    if (clearAllData.match(action)) {
      drafts.clearAll(store.getState().userProperties.dataId);
      onCleared();
    }
    return result;
  };
  const store = configureStore({
    reducer: rootReducer,
    middleware: getDefault =>
      getDefault({
        immutableCheck: { ignoredPaths: LARGE_SLICES },
        serializableCheck: { ignoredPaths: LARGE_SLICES, ignoredActions: [slicesRestored.type] },
      }).concat(logicSideMiddleware, photoMiddleware, clearingMiddleware),
  });
  return Object.assign(store, { onClear: (callback: () => void) => void (onCleared = callback) });
}

function wasDataDeleted(before: Partial<RootState>, { userProperties }: Partial<RootState>) {
  const dataId = userProperties?.dataId;
  return dataId !== undefined && dataId !== before.userProperties?.dataId;
}

/** Calls `onDataDeleted` when another browser tab has deleted all data. */
export function persist(
  store: ReturnType<typeof createStore>,
  storage: LogStorage,
  onDataDeleted = () => {},
) {
  const persistor = createPersistor({
    storage,
    currentVersion: CURRENT_VERSION,
    migrate,
    sortComparers,
    recalculators,
    getSlices: () => getSavedSlices(store.getState()),
    setSlices: slices => store.dispatch(slicesRestored(slices)),
    subscribe: store.subscribe,
    wasDataDeleted,
    onDataDeleted,
    runAfterStartup,
  });
  store.onClear(() => void persistor.purge());
  return persistor;
}
