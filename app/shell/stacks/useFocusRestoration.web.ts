import { useEffect, useRef } from 'react';
import { type View } from 'react-native';
import {
  findFocusFallback,
  focusWhenVisible,
  restoreFocus,
} from '@/platform/device/setAccessibilityFocus.web';
import { recoverLostFocus } from './recoverLostFocus.web';
import { type FocusEvents } from './TransitionTouchBlocker.web';

/** A field would open the phone's keyboard. */
const FIELDS = 'input, textarea';

/** Where the person is, unless that lies in a screen that was left. */
const getFocused = () => {
  const { activeElement, body } = document;
  return activeElement === body || activeElement?.closest('[inert]') ? undefined : activeElement;
};

/**
 * Who comes begins at the screen's title, which is read out; who goes back is where they were before.
 * Until then the screen takes no keys: under a sheet it stays in sight, and the Tab key would find its
 * buttons.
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
