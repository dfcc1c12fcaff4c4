import { type ScrollViewProps, type ViewStyle } from 'react-native';
import { isRightToLeft } from '@/platform/device/direction';

/** Phones count from the left edge, also where the row begins at the right. */
export const toScrollX = (offset: number, maxOffset: number) =>
  isRightToLeft ? maxOffset - offset : offset;

export const getSnapProps = (offsets: number[]): ScrollViewProps => ({
  ...(offsets.length > 0 && { snapToOffsets: [...offsets].sort((a, b) => a - b) }),
  snapToAlignment: 'start',
  snapToEnd: false,
  disableIntervalMomentum: true,
  decelerationRate: 'fast',
});

export const snapItemStyle: ViewStyle = { paddingHorizontal: 6 };
