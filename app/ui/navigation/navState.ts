import { type NavigationState } from '@react-navigation/native';

type Listener = (state: NavigationState | undefined) => void;

const listeners = new Set<Listener>();

/** Passes every new navigation state on, so that code outside the screens can follow the user. */
export const emitNavState: Listener = state => listeners.forEach(listener => listener(state));

export function subscribeNavState(listener: Listener) {
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}
