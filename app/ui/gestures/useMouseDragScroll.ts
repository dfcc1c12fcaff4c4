import { type RefObject } from 'react';
import { type ScrollView } from 'react-native';

/** Phones scroll by touch. Only browsers need this. */
export function useMouseDragScroll(
  _scrollView: RefObject<ScrollView | null>,
  _options?: { isPaged: boolean },
) {}
