import { type NavigationState } from '@react-navigation/native';
import { createObservable } from '@/platform/observable';

/** Publishes navigation state changes to code outside of React. */
export const { set: emitNavState, subscribe: subscribeNavState } = createObservable<
  NavigationState | undefined
>(undefined);
