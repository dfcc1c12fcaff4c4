import { useState } from 'react';

/** The value before the last change, or undefined before the first change. */
export function usePrevious<Value>(value: Value): Value | undefined {
  const [values, setValues] = useState<{ current: Value; previous?: Value }>({ current: value });
  if (Object.is(values.current, value)) return values.previous;

  setValues({ current: value, previous: values.current });
  return values.current;
}
