import { type RefObject } from 'react';
import { type ScrollView } from 'react-native';

/** Phones scroll by touch. Only browsers need this. */
export function useMouseDragScroll(_pages: RefObject<ScrollView | null>, _isPaged = true) {}
