import { type RefObject, useEffect } from 'react';
import { type TextInput } from 'react-native';

/** Opening the keyboard during the screen transition makes both animations stutter. */
const TRANSITION_MS = 170;

/** Browsers can't focus a field while its page is hidden, which takes several frames if it's slow. */
const MAX_FRAMES = 60;

interface AutoFocusOptions {
  delay?: number;
  isEnabled?: boolean;
}

export function useAutoFocus(
  field: RefObject<TextInput | null>,
  { delay = TRANSITION_MS, isEnabled = true }: AutoFocusOptions = {},
) {
  useEffect(() => {
    if (!isEnabled) return;
    let frame = 0;
    function focus(framesLeft: number) {
      field.current?.focus();
      if (framesLeft === 0 || field.current?.isFocused()) return;
      frame = requestAnimationFrame(() => focus(framesLeft - 1));
    }
    const timer = setTimeout(focus, delay, MAX_FRAMES);

    return () => {
      clearTimeout(timer);
      cancelAnimationFrame(frame);
    };
  }, [field, delay, isEnabled]);
}
