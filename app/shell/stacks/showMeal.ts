import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { MealScreenMode } from '@/app/ui/navigation/routeParams';
import { presentations } from './presentations';

/** A meal that is being added takes the place of the entry, and its result that of the analysis. */
export function showMeal({ route }: { route: { params?: object } }): NativeStackNavigationOptions {
  const { mode, fromAnalyze }: Record<string, unknown> = { ...route.params };
  if (fromAnalyze) return presentations.continuing;
  return mode === MealScreenMode.edit ? {} : presentations.replacing;
}
