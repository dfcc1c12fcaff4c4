import { type ScrollViewProps, type ViewStyle } from 'react-native';

/**
 * In browsers, offsets start at the beginning of the row and are negative in right-to-left layouts.
 */
export const toScrollX = (offset: number, _maxOffset: number, isRightToLeft: boolean) =>
  isRightToLeft ? -offset : offset;

export const getSnapProps = (): ScrollViewProps => ({
  style: { scrollSnapType: 'x mandatory' } as ViewStyle,
});

export const snapItemStyle = { paddingHorizontal: 6, scrollSnapAlign: 'center' } as ViewStyle;
