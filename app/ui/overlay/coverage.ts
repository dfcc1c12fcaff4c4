import { useEffect, useId, useSyncExternalStore } from 'react';

/** What lies over the screens, the last in front. */
let layers: readonly string[] = [];
const listeners = new Set<() => void>();

function change(next: readonly string[]) {
  layers = next;
  listeners.forEach(listener => listener());
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** Whether a sheet, a menu or an alert has the person's attention. */
export const isCovered = () => layers.length > 0;
export const useIsCovered = () => useSyncExternalStore(subscribe, isCovered);

/** Lays a component over the screens while it is there, and tells whether another lies over it. */
export function useLayer() {
  const id = useId();

  useEffect(() => {
    change([...layers, id]);
    return () => change(layers.filter(layer => layer !== id));
  }, [id]);

  return useSyncExternalStore(subscribe, () => layers.includes(id) && layers.at(-1) !== id);
}
