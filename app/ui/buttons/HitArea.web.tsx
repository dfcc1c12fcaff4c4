import { View } from 'react-native';
import { type HitAreaProps } from './HitArea';

/** Browsers don't support `hitSlop`. This child extends its pressable's touch area. */
export function HitArea({ hitSlop }: HitAreaProps) {
  const insets =
    typeof hitSlop === 'number'
      ? { top: hitSlop, right: hitSlop, bottom: hitSlop, left: hitSlop }
      : hitSlop;

  return (
    <View
      style={{
        position: 'absolute',
        top: -(insets.top ?? 0),
        right: -(insets.right ?? 0),
        bottom: -(insets.bottom ?? 0),
        left: -(insets.left ?? 0),
      }}
    />
  );
}
