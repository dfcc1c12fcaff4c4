import { type RefObject } from 'react';
import type Animated from 'react-native-reanimated';

/** Does nothing: native scroll views have events for the end of a drag and its momentum. */
export function useScrollEnd(
  _scrollView: RefObject<Animated.ScrollView | null>,
  _onScrollEnd: () => void,
) {}
