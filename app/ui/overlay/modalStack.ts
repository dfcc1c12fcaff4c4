import { useEffect, useId, useSyncExternalStore } from 'react';
import { createObservable } from '@/platform/observable';

/** IDs of the open modals, topmost last. */
const openModalIds = createObservable<readonly string[]>([]);

/** Whether a sheet, menu or alert is open. */
export const isModalOpen = () => openModalIds.get().length > 0;
export const useIsModalOpen = () => useSyncExternalStore(openModalIds.subscribe, isModalOpen);

/** Registers the component as an open modal. Returns true while another one is on top. */
export function useModalStackEntry() {
  const id = useId();

  useEffect(() => {
    openModalIds.set([...openModalIds.get(), id]);
    return () => openModalIds.set(openModalIds.get().filter(modalId => modalId !== id));
  }, [id]);

  return useSyncExternalStore(
    openModalIds.subscribe,
    () => openModalIds.get().includes(id) && openModalIds.get().at(-1) !== id,
  );
}
