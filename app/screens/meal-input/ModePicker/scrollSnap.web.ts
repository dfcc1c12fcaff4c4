import { type ScrollViewProps, type ViewStyle } from 'react-native';

/** Browsers count from where the row begins, and below zero towards the left. */
export const toScrollX = (offset: number, _maxOffset: number, isRightToLeft: boolean) =>
  isRightToLeft ? -offset : offset;

/** Browsers snap by style. */
export const getSnapProps = (): ScrollViewProps => ({
  style: { scrollSnapType: 'x mandatory' } as ViewStyle,
});

export const snapItemStyle = { paddingHorizontal: 6, scrollSnapAlign: 'center' } as ViewStyle;
