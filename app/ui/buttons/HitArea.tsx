import { type Insets } from 'react-native';

export interface HitAreaProps {
  hitSlop: number | Insets;
}

/** On phones `hitSlop` itself widens a pressable. */
export const HitArea = (_: HitAreaProps) => null;
