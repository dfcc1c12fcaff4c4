/** A value outside the screens, for whoever wants to hear of its changes; made for `useSyncExternalStore`. */
export function createObservable<Value>(first: Value) {
  let value = first;
  const listeners = new Set<(value: Value) => void>();
  return {
    get: () => value,
    set(next: Value) {
      value = next;
      listeners.forEach(listener => listener(next));
    },
    subscribe(listener: (value: Value) => void) {
      listeners.add(listener);
      return () => void listeners.delete(listener);
    },
  };
}
