import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { presentations } from './presentations';

/** A meal that is being added takes the place of the entry. */
export function getMealScreenOptions({
  route,
}: {
  route: { params?: object };
}): NativeStackNavigationOptions {
  const { mode }: Record<string, unknown> = { ...route.params };
  return mode === MealScreenMode.edit ? {} : presentations.replacing;
}
