import { useEffect, useRef } from 'react';
import { type View } from 'react-native';
import {
  findFocusFallback,
  focusWhenVisible,
  restoreFocus,
} from '@/platform/device/setAccessibilityFocus.web';
import { recoverLostFocus } from './recoverLostFocus.web';
import { type FocusEventEmitter } from './TransitionTouchBlocker.web';

/** Focusing a field would open the keyboard. */
const FIELDS = 'input, textarea';

const getFocused = () => {
  const { activeElement, body } = document;
  return activeElement === body || activeElement?.closest('[inert]') ? undefined : activeElement;
};

/**
 * Focuses the title when a screen opens, and the last focused element when the user returns.
 * Background screens are inert, so the Tab key skips them.
 */
export function useFocusRestoration(navigation: FocusEventEmitter) {
  const screen = useRef<View>(null);

  useEffect(() => {
    const element = screen.current as unknown as HTMLElement;
    let lastFocused: HTMLElement | undefined;
    let cancelFocus = () => {};
    const handleFocusIn = ({ target }: FocusEvent) => (lastFocused = target as HTMLElement);
    element.addEventListener('focusin', handleFocusIn);
    const stopRecovering = recoverLostFocus(element);
    const removeBlurListener = navigation.addListener('blur', () => {
      cancelFocus();
      element.inert = true;
    });
    const removeFocusListener = navigation.addListener('focus', () => {
      element.inert = false;
      if (getFocused()) return;
      if (lastFocused?.isConnected && !lastFocused.matches(FIELDS))
        return restoreFocus(lastFocused);
      cancelFocus();
      cancelFocus = focusWhenVisible(() => findFocusFallback(element));
    });
    return () => {
      element.removeEventListener('focusin', handleFocusIn);
      stopRecovering();
      removeBlurListener();
      removeFocusListener();
      cancelFocus();
    };
  }, [navigation]);

  return screen;
}
