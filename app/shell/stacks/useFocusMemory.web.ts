import { useEffect, useRef } from 'react';
import { type View } from 'react-native';
import { type FocusEvents } from './TapShield.web';

/** A field would open the phone's keyboard. */
const FIELDS = 'input, textarea';

/**
 * Who goes back by keyboard is where they were before, not at the screen's beginning. Until then the
 * screen takes no keys: under a sheet it stays in sight, and the Tab key would find its buttons.
 */
export function useFocusMemory(navigation: FocusEvents) {
  const screen = useRef<View>(null);

  useEffect(() => {
    const element = screen.current as unknown as HTMLElement;
    let last: HTMLElement | undefined;
    const remember = ({ target }: FocusEvent) => (last = target as HTMLElement);
    element.addEventListener('focusin', remember);
    const stopLeaving = navigation.addListener('blur', () => (element.inert = true));
    const stopReturning = navigation.addListener('focus', () => {
      element.inert = false;
      const isTaken = document.activeElement !== document.body;
      if (!isTaken && !last?.matches(FIELDS)) last?.focus({ preventScroll: true });
    });
    return () => {
      element.removeEventListener('focusin', remember);
      stopLeaving();
      stopReturning();
    };
  }, [navigation]);

  return screen;
}
