import { type ScrollViewProps, type ViewStyle } from 'react-native';

/** On phones, offsets start at the left edge, also in right-to-left layouts. */
export const toScrollX = (offset: number, maxOffset: number, isRightToLeft: boolean) =>
  isRightToLeft ? maxOffset - offset : offset;

export const getSnapProps = (offsets: number[]): ScrollViewProps => ({
  ...(offsets.length > 0 && { snapToOffsets: [...offsets].sort((a, b) => a - b) }),
  snapToAlignment: 'start',
  snapToEnd: false,
  disableIntervalMomentum: true,
  decelerationRate: 'fast',
});

export const snapItemStyle: ViewStyle = { paddingHorizontal: 6 };
