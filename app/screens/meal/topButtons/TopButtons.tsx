import { type SharedValue } from 'react-native-reanimated';
import { type MealRoute } from '../visit';

export function TopButtons(_: { route: MealRoute; translationY: SharedValue<number> }) {
  return null;
}
