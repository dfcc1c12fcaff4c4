import { View } from 'react-native';
import { type HitAreaProps } from './HitArea';

/** Browsers know no `hitSlop`: this child reaches beyond its pressable and takes presses for it. */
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
