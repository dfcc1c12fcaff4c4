import { AnalyticsMealPlanSource, AnalyticsMealPlanTrigger } from '@/framework/events/actions';
import { type MealSlot } from '@/app/state/mealPlan/types';
import { PlanPreviewSource } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { MealPlanBanner } from '../MealPlanBanner/MealPlanBanner';
import { useMealPlanBanner } from '../MealPlanBanner/useMealPlanBanner';
import { useMealPlanExperiment } from './useMealPlanExperiment';
import { type HomeNavigation } from './useSelectedDay';

interface TodaysMealPlanProps {
  today: string;
  navigation: HomeNavigation;
}

/** Banner for users in the meal plan experiment. */
export const TodaysMealPlan = (props: TodaysMealPlanProps) =>
  useMealPlanExperiment() && <BannerWithPlan {...props} />;

function BannerWithPlan({ today, navigation }: TodaysMealPlanProps) {
  const plan = useMealPlanBanner(today);

  const openPlan = () =>
    navigation.navigate(NavigatorScreens.MealPlan, { trigger: AnalyticsMealPlanTrigger.banner });

  const openDish = ({ slot }: { slot: MealSlot }) =>
    navigation.navigate(NavigatorScreens.MealPlanPreview, {
      date: today,
      slot,
      source: PlanPreviewSource.logging,
      analyticsSource: AnalyticsMealPlanSource.banner,
    });

  return <MealPlanBanner {...plan} onOpenPress={openPlan} onMealPress={openDish} />;
}
