import { type RefObject } from 'react';
import type Animated from 'react-native-reanimated';

/** Native scroll views report themselves when a drag and its momentum end. */
export function useScrollEnd(
  _scrollView: RefObject<Animated.ScrollView | null>,
  _onScrollEnd: () => void,
) {}
