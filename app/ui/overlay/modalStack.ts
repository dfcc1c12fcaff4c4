import { useEffect, useId, useSyncExternalStore } from 'react';
import { createObservable } from '@/platform/observable';

/** What lies over the screens, the last in front. */
const layers = createObservable<readonly string[]>([]);

/** Whether a sheet, a menu or an alert has the person's attention. */
export const isModalOpen = () => layers.get().length > 0;
export const useIsModalOpen = () => useSyncExternalStore(layers.subscribe, isModalOpen);

/** Lays a component over the screens while it is there, and tells whether another lies over it. */
export function useModalStackEntry() {
  const id = useId();

  useEffect(() => {
    layers.set([...layers.get(), id]);
    return () => layers.set(layers.get().filter(layer => layer !== id));
  }, [id]);

  return useSyncExternalStore(
    layers.subscribe,
    () => layers.get().includes(id) && layers.get().at(-1) !== id,
  );
}
