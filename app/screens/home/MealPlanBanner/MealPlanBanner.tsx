/*
 * Renders the home screen's meal plan card as a promo, as today's meals, or as a completed day.
 * getBannerState derives one of these states from the data props on each render, and that single
 * value both picks the layout and labels the analytics events, so what is shown and what is
 * reported agree. The promo and the arrow button share handleOpen, while a tap on a meal goes
 * straight to onMealPress. The card keeps no state of its own: once the props say that the last
 * open slot is logged, the next render switches it to the completed day.
 */
import { Image } from 'expo-image';
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { AnalyticsMealPlanBannerState } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Images } from '@/app/assets/images';
import { WeightForecastUtils } from '@/app/screens/meal-plan';
import { PLAN_DAYS_COUNT } from '@/app/state/mealPlan/MealPlanConstants';
import { type ResolvedPlanMeal } from '@/app/state/mealPlan/MealPlanGenerator';
import { type MealSlot } from '@/app/state/mealPlan/types';
import { IconButton, PressableScale } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { HomeIcons, Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { MealItem } from './MealItem';
import { useMealPlanBannerStyles } from './MealPlanBanner.styles';
import { type MealPlanBannerData } from './useMealPlanBanner';
import { useSlotNameSize } from './useSlotNameSize';

interface MealPlanBannerProps extends MealPlanBannerData {
  onOpenPress: () => void;
  onMealPress: (meal: ResolvedPlanMeal) => void;
}

/**
 * The promo check comes first, so the code after it can read todaysPlan without a null check. A
 * day is complete when each planned slot is among the logged ones: with three planned slots, two
 * logged give meals and the third gives dayComplete. Logged slots outside the plan don't matter.
 * An empty list of meals counts as complete, because every() is true for it, so PlannedMeals isn't
 * rendered without meals and useSlotNameSize doesn't divide by zero.
 */
function getBannerState({ isAccepted, todaysPlan, loggedSlots }: MealPlanBannerData) {
  if (!isAccepted || !todaysPlan) return AnalyticsMealPlanBannerState.promo;
  return todaysPlan.meals.every(meal => loggedSlots.includes(meal.slot))
    ? AnalyticsMealPlanBannerState.dayComplete
    : AnalyticsMealPlanBannerState.meals;
}

/** Offers a plan for the week, or shows today's planned meals. */
export function MealPlanBanner({ onOpenPress, onMealPress, ...data }: MealPlanBannerProps) {
  const { t } = useTranslation();
  const styles = useMealPlanBannerStyles();
  const state = getBannerState(data);

  // Depends on the state alone, so a show event is sent on mount and again when the state changes,
  // for example from meals to dayComplete, but not for other re-renders.
  useEffect(() => AnalyticsEvents.MealPlan.bannerAction({ state, action: 'show' }), [state]);

  function handleOpen() {
    Haptics.tap();
    AnalyticsEvents.MealPlan.bannerAction({ state, action: 'tap' });
    onOpenPress();
  }

  // Has to stay below the hooks, since React needs the same hooks in the same order when the state
  // changes between renders.
  if (state === AnalyticsMealPlanBannerState.promo) {
    return <Promo startDate={data.startDate} onPress={handleOpen} />;
  }

  // From here on todaysPlan is set, because its absence leads to the promo. The fallback to an
  // empty list satisfies the type checker, which can't infer this from the state.
  return (
    <View style={styles.card}>
      <View style={styles.header}>
        <Text accessibilityRole="header" style={styles.title}>
          {t('mealPlan.banner.title')}
        </Text>
        <IconButton
          Icon={HomeIcons.ArrowRightMini}
          accessibilityLabel={t('mealPlan.banner.open')}
          onPress={handleOpen}
          hitSlop={8}
          style={styles.open}
        />
      </View>
      {state === AnalyticsMealPlanBannerState.meals ? (
        <PlannedMeals
          meals={data.todaysPlan?.meals ?? []}
          loggedSlots={data.loggedSlots}
          onPress={onMealPress}
        />
      ) : (
        <View style={styles.complete}>
          <Image source={Images.home.dayComplete} style={styles.checkmark} />
          <Text style={styles.promoTitle}>{t('mealPlan.banner.dayComplete')}</Text>
          <Text style={styles.completeText}>{t('mealPlan.banner.dayCompleteDescription')}</Text>
        </View>
      )}
    </View>
  );
}

interface PlannedMealsProps {
  meals: ResolvedPlanMeal[];
  loggedSlots: MealSlot[];
  onPress: (meal: ResolvedPlanMeal) => void;
}

/**
 * Measures the names of the whole row together and hands one font size to each item, so a long
 * name shrinks its neighbours too. The slot is the React key and the test for being logged, so a
 * day must not contain the same slot twice.
 */
function PlannedMeals({ meals, loggedSlots, onPress }: PlannedMealsProps) {
  const styles = useMealPlanBannerStyles();
  const nameFontSize = useSlotNameSize(meals.map(({ slot }) => slot));

  return (
    <View style={styles.meals}>
      {meals.map(meal => (
        <MealItem
          key={meal.slot}
          meal={meal}
          isLogged={loggedSlots.includes(meal.slot)}
          nameFontSize={nameFontSize}
          onPress={onPress}
        />
      ))}
    </View>
  );
}

/**
 * The whole card is one touch target and the pill is plain text inside it, which is why the
 * accessibility label joins the title with the pill's text. The date range is built from startDate
 * and the length of a plan, so it describes the offered week and not a running one.
 */
function Promo({ startDate, onPress }: { startDate: string; onPress: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const styles = useMealPlanBannerStyles();

  return (
    <PressableScale
      accessibilityLabel={`${t('mealPlan.banner.promoTitle')} ${t('mealPlan.banner.getPlan')}`}
      onPress={onPress}
      style={styles.promo}
      containerStyle={styles.card}
    >
      <View style={styles.promoTexts}>
        <View style={styles.dates}>
          <Icons.px16.Calendar fill={colors.textSecondary} />
          <FitText style={styles.dateRange}>
            {WeightForecastUtils.getDateRange(formatDate, startDate, PLAN_DAYS_COUNT)}
          </FitText>
        </View>
        <Text style={styles.promoTitle}>{t('mealPlan.banner.promoTitle')}</Text>
        <View style={styles.pill}>
          <FitText style={styles.pillText}>{t('mealPlan.banner.getPlan')}</FitText>
        </View>
      </View>
      <Image source={Images.home.planPromo} contentFit="cover" style={styles.promoImage} />
    </PressableScale>
  );
}
