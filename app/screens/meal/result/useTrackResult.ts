import { useRoute } from '@react-navigation/native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

const { track } = AnalyticsEvents.Meal.FirstThreeMeals;

/** Tracks what users do with the shown meal. Planned dishes don't count as first meals. */
export const useTrackResult = (): typeof track =>
  useRoute().name === NavigatorScreens.MealPlanPreview ? () => {} : track;
