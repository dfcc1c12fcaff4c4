import { type RefObject } from 'react';
import { type ScrollView } from 'react-native';

/** For browsers, where a mouse can't swipe a scroll view. */
export function useMouseDragScroll(_pages: RefObject<ScrollView | null>, _isPaged = true) {}
