import { type RefObject } from 'react';
import { type NativeScrollEvent } from 'react-native';
import type Animated from 'react-native-reanimated';

/** On phones the scroll view itself tells when a drag and its momentum end. */
export function useScrollRest(
  _scrollView: RefObject<Animated.ScrollView | null>,
  _onRest: (event: Pick<NativeScrollEvent, ScrollMeasure>) => void,
) {}

export type ScrollMeasure = 'contentOffset' | 'contentSize' | 'layoutMeasurement';
