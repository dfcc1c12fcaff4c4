import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { presentations } from './presentations';

/** A new meal replaces the screen on which it was entered. */
export function getMealScreenOptions({
  route,
}: {
  route: { params?: object };
}): NativeStackNavigationOptions {
  const { mode }: Record<string, unknown> = { ...route.params };
  return mode === MealScreenMode.edit ? {} : presentations.replacing;
}
