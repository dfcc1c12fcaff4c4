import { useState } from 'react';

/** The value before the last change, or undefined before the first change. */
export function usePrevious<Value>(value: Value): Value | undefined {
  const [seen, setSeen] = useState<{ current: Value; previous?: Value }>({ current: value });
  if (Object.is(seen.current, value)) return seen.previous;

  setSeen({ current: value, previous: seen.current });
  return seen.current;
}
