import { type RefObject, useEffect } from 'react';
import { type TextInput } from 'react-native';

/** Opening the keyboard during the screen transition makes both animations stutter. */
const TRANSITION_MS = 170;

export function useAutoFocus(field: RefObject<TextInput | null>) {
  useEffect(() => {
    let frame = 0;
    const timer = setTimeout(() => {
      frame = requestAnimationFrame(() => field.current?.focus());
    }, TRANSITION_MS);

    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
    };
  }, [field]);
}
