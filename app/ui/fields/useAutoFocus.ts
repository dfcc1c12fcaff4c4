import { type RefObject, useEffect } from 'react';
import { type TextInput } from 'react-native';

/** A keyboard that opens while the field's screen still moves makes both stutter. */
const ARRIVAL_MS = 170;

/** Opens the keyboard for a field as soon as its screen stands. */
export function useAutoFocus(field: RefObject<TextInput | null>) {
  useEffect(() => {
    let frame = 0;
    const timer = setTimeout(() => {
      frame = requestAnimationFrame(() => field.current?.focus());
    }, ARRIVAL_MS);

    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
    };
  }, [field]);
}
