/** A value with change listeners, compatible with `useSyncExternalStore`. */
export function createObservable<Value>(initialValue: Value) {
  let value = initialValue;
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
