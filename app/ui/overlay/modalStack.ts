import { useEffect, useId, useSyncExternalStore } from 'react';
import { createObservable } from '@/platform/observable';

/** IDs of the open modals, topmost last. */
const layers = createObservable<readonly string[]>([]);

/** Whether a sheet, menu or alert is open. */
export const isModalOpen = () => layers.get().length > 0;
export const useIsModalOpen = () => useSyncExternalStore(layers.subscribe, isModalOpen);

/** Registers the component as an open modal. Returns true while another one is on top. */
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
