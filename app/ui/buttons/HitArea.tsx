import { type Insets } from 'react-native';

export interface HitAreaProps {
  hitSlop: number | Insets;
}

/** Phones support `hitSlop` natively. */
export const HitArea = (_: HitAreaProps) => null;
