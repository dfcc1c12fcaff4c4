import { useEffect, useRef } from 'react';
import { type View } from 'react-native';
import {
  findFocusFallback,
  focusWhenVisible,
  restoreFocus,
} from '@/platform/device/setAccessibilityFocus.web';
import { recoverLostFocus } from './recoverLostFocus.web';
import { type FocusEvents } from './TransitionTouchBlocker.web';

/** Focusing a field would open the keyboard. */
const FIELDS = 'input, textarea';

/** Ignores elements of inactive screens. */
const getFocused = () => {
  const { activeElement, body } = document;
  return activeElement === body || activeElement?.closest('[inert]') ? undefined : activeElement;
};

/**
 * Focuses the title when a screen opens, and the last focused element when the user returns.
 * Background screens are inert, so the Tab key skips them.
 */
export function useFocusRestoration(navigation: FocusEvents) {
  const screen = useRef<View>(null);

  useEffect(() => {
    const element = screen.current as unknown as HTMLElement;
    let last: HTMLElement | undefined;
    let stopSeeking = () => {};
    const remember = ({ target }: FocusEvent) => (last = target as HTMLElement);
    element.addEventListener('focusin', remember);
    const stopGoingOn = recoverLostFocus(element);
    const stopLeaving = navigation.addListener('blur', () => {
      stopSeeking();
      element.inert = true;
    });
    const stopReturning = navigation.addListener('focus', () => {
      element.inert = false;
      if (getFocused()) return;
      if (last?.isConnected && !last.matches(FIELDS)) return restoreFocus(last);
      stopSeeking();
      stopSeeking = focusWhenVisible(() => findFocusFallback(element));
    });
    return () => {
      element.removeEventListener('focusin', remember);
      stopGoingOn();
      stopLeaving();
      stopReturning();
      stopSeeking();
    };
  }, [navigation]);

  return screen;
}
