import { type NavigationState } from '@react-navigation/native';
import { createObservable } from '@/platform/observable';

/** Passes every new navigation state on, so that code outside the screens can follow the user. */
export const { set: emitNavState, subscribe: subscribeNavState } = createObservable<
  NavigationState | undefined
>(undefined);
