import { type RefObject } from 'react';
import type Animated from 'react-native-reanimated';

/** Does nothing: on phones, the scroll view calls `onScrollEndDrag` and `onMomentumScrollEnd`. */
export function useScrollEnd(
  _scrollView: RefObject<Animated.ScrollView | null>,
  _onScrollEnd: () => void,
) {}
