/*
 * Shows a plan as a list of day cards, either as an offer or as an accepted plan. An offer has a
 * hero image, expanded days with swappable dishes and a bottom bar to start or regenerate it. An
 * accepted plan has a fixed title, opens near today's card and leads to logging. One local flag
 * chooses between the two and stays false while the screen closes after acceptance. The scroll
 * position lives in a shared value that drives the bar and the image without rendering the screen
 * again.
 */
import { Image } from 'expo-image';
import { StatusBar } from 'expo-status-bar';
import { useEffect, useLayoutEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsMealPlanSource, AnalyticsMealPlanTrigger } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { Images } from '@/app/assets/images';
import { PLAN_DAYS_COUNT } from '@/app/state/mealPlan/MealPlanConstants';
import { type ResolvedPlanMeal } from '@/app/state/mealPlan/MealPlanGenerator';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { RndBlurView } from '@/app/ui/blur/RndBlurView';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { PlanPreviewSource, type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { HyphenatedText, useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { ExpandableDayCard } from './DayCard/ExpandableDayCard';
import { PlanBottomBar } from './PlanBottomBar';
import { usePlan } from './usePlan';
import { useWeekForecast } from './useWeekForecast';
import { WeightForecastUtils } from './WeightForecastUtils';

/**
 * Height below the status bar. The top inset is added wherever the bar is laid out or compared.
 */
const BAR_HEIGHT = 44;
/** The bar fades in over this distance, until it covers the end of the hero. */
const FADE_DISTANCE = 24;
/** Includes the gap to the next card. */
const COLLAPSED_DAY_HEIGHT = 186;
/** Offset at which the image is faded enough for text on top. */
const MIN_TEXT_TOP = 0.44 * SCREEN_WIDTH;

/**
 * Delay before the first additional card, so that rendering it doesn't compete with the screen's
 * opening animation.
 */
const SCREEN_TRANSITION_MS = 350;

/** Renders the visible days first, then the others one by one. */
function useRenderedDaysCount(initialCount: number, totalCount: number) {
  // Counted separately from `initialCount`, so cards that were already added remain when the
  // initial count changes.
  const [additionalCount, setAdditionalCount] = useState(0);

  // Each timeout raises the count, which runs the effect again until the total is reached. With 1
  // of 7 days at first, the second follows after 350 ms and the other five in separate timeouts
  // without delay. The cleanup cancels a pending timeout on unmount or when a count changes.
  useEffect(() => {
    if (initialCount + additionalCount >= totalCount) return;
    const timer = setTimeout(
      () => setAdditionalCount(additionalCount + 1),
      additionalCount === 0 ? SCREEN_TRANSITION_MS : 0,
    );
    return () => clearTimeout(timer);
  }, [initialCount, additionalCount, totalCount]);
  // Can exceed the total, for example 6 + 3 = 9 of 7 days if today is the last one. The caller's
  // `slice` and its comparison with the number of days allow for that.
  return initialCount + additionalCount;
}

/** Weekly meal plan. It is offered first; once accepted, its meals can be logged. */
export function MealPlan({ navigation, route }: ScreenProps<typeof NavigatorScreens.MealPlan>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const formatDate = useFormatDate();
  const autoSize = useAutoSizeStyle({ maxFontScale: 1.4 });
  const plan = usePlan();
  const { days, startDate, canSwap, swap } = plan;
  // Keeps showing the offer while the screen closes.
  const [isClosing, setClosing] = useState(false);
  // The layout below depends on this flag, not on `plan.isAccepted`, which can already be true
  // during closing.
  const isAccepted = plan.isAccepted && !isClosing;
  const loggedSlots = useAppSelector(Selectors.MealPlan.getLoggedSlots);
  const today = useTodayDate();
  // Is -1 if today isn't part of the plan. The code below then treats the first day as the current
  // one.
  const todayIndex = days.findIndex(({ date }) => date === today);
  const trigger = route.params?.trigger as AnalyticsMealPlanTrigger | undefined;

  useEffect(
    () => AnalyticsEvents.MealPlan.screenShown(trigger ?? AnalyticsMealPlanTrigger.deeplink),
    [trigger],
  );

  // Scrolls today's card to just below the bar.
  const [initialOffset] = useState(() =>
    isAccepted && todayIndex > 0 ? todayIndex * COLLAPSED_DAY_HEIGHT + 8 : 0,
  );
  // Starts at the initial offset, so the bar has the right opacity before the first scroll event.
  // If today is the third day, the offset is 2 * 186 + 8 = 380. The list's padding of `top + 64`
  // then puts the card at `top + 56`, which is 12 below the bar.
  const scrollOffset = useSharedValue(initialOffset);
  // Remains 0 until the hero is laid out. The minimum in `barVisibleOffset` keeps the bar
  // transparent at the top until then.
  const [heroHeight, setHeroHeight] = useState(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollOffset.set(contentOffset.y);
  });
  // Offset at which the bar is opaque. A hero of 360 with a top inset of 50 gives 266, so the bar
  // fades in between 242 and 266. For an accepted plan it fades in between 0 and 24.
  const barVisibleOffset = Math.max(isAccepted ? 0 : heroHeight - top - BAR_HEIGHT, FADE_DISTANCE);
  const barStyle = useAnimatedStyle(() => ({
    opacity: Math.min(Math.max((scrollOffset.get() - barVisibleOffset) / FADE_DISTANCE + 1, 0), 1),
  }));
  // Moves the image at half the speed of the content. Negative offsets, as when iOS bounces at the
  // top, are ignored so that the image doesn't move down.
  const imageStyle = useAnimatedStyle(() => ({
    transform: [{ translateY: -Math.max(scrollOffset.get(), 0) * 0.5 }],
  }));

  // An accepted plan needs the days before today for its initial offset, plus today and two more.
  // A spacer of the collapsed height replaces the remaining days, so the content is long enough to
  // scroll there and barely jumps as cards are added.
  const renderedDaysCount = useRenderedDaysCount(
    isAccepted ? Math.max(todayIndex, 0) + 3 : 1,
    days.length,
  );

  // Browsers ignore `contentOffset`, and a new plan has to start at the top.
  const scrollView = useRef<Animated.ScrollView>(null);
  // Runs before the browser paints, so the list isn't first seen at the wrong position. The
  // initial offset is calculated once on mount and is 0 if the screen opened with an offer.
  useLayoutEffect(() => {
    scrollView.current?.scrollTo({ y: isAccepted ? initialOffset : 0, animated: false });
  }, [isAccepted, startDate, initialOffset]);

  // The source tells the preview whether the dish belongs to an accepted plan and can be logged.
  const openDish = (date: string, { slot }: ResolvedPlanMeal) =>
    navigation.navigate(NavigatorScreens.MealPlanPreview, {
      date,
      slot,
      analyticsSource: AnalyticsMealPlanSource.planScreen,
      source: isAccepted ? PlanPreviewSource.logging : PlanPreviewSource.mealPlan,
    });

  // In an offer, the bar's title fades in with its background, as the hero has a title already. In
  // an accepted plan, only the background fades. The larger bottom padding of an offer lets the
  // last card scroll clear of the bottom bar that covers the list.
  return (
    <View style={[styles.screen, { backgroundColor: colors.backgroundHome }]}>
      <StatusBar style="dark" />
      {!isAccepted && (
        <Animated.View pointerEvents="none" style={[styles.image, imageStyle]}>
          <Image source={Images.plan.hero} style={StyleSheet.absoluteFill} />
        </Animated.View>
      )}
      {/* Rendered first for screen readers. Hidden for an offer, which has its own title. */}
      <View
        aria-hidden={!isAccepted}
        pointerEvents="none"
        style={[styles.bar, { height: top + BAR_HEIGHT, paddingTop: top }]}
      >
        <Animated.View style={[StyleSheet.absoluteFill, barStyle]}>
          <RndBlurView
            backgroundColor="rgba(255, 255, 255, 0.75)"
            iosAmount={50}
            androidRadius={50}
            style={StyleSheet.absoluteFill}
          />
        </Animated.View>
        <Animated.Text
          accessibilityRole="header"
          style={[autoSize(styles.barTitle), { color: colors.text }, !isAccepted && barStyle]}
        >
          {t('mealPlan.navTitle')}
        </Animated.Text>
      </View>
      <IconButton
        Icon={isAccepted ? Icons.px24.ArrowLeft : Icons.px24.Cross}
        accessibilityLabel={t(
          isAccepted ? 'accessibility.backButtonLabel' : 'accessibility.closeButtonLabel',
        )}
        fillColor={colors.textStrong}
        onPress={navigation.goBack}
        style={[styles.close, !isAccepted && styles.overImage, { top: top + 4 }]}
      />
      <Animated.ScrollView
        ref={scrollView}
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        contentOffset={{ x: 0, y: initialOffset }}
        contentContainerStyle={{
          paddingTop: isAccepted ? top + 64 : 0,
          paddingBottom: bottom + (isAccepted ? 24 : 168),
        }}
      >
        {!isAccepted && (
          <View onLayout={({ nativeEvent }) => setHeroHeight(nativeEvent.layout.height)}>
            <Hero startDate={startDate} days={days} />
          </View>
        )}
        <View style={styles.days}>
          {days.slice(0, renderedDaysCount).map((day, index) => (
            <ExpandableDayCard
              // Remounts the cards: an accepted plan expands only today's.
              key={`${day.date} ${isAccepted}`}
              day={day}
              loggedSlots={loggedSlots[day.date] ?? []}
              isInitiallyExpanded={!isAccepted || index === Math.max(todayIndex, 0)}
              canSwap={canSwap}
              onSwapPress={isAccepted ? undefined : (date, { slot }) => swap(date, slot)}
              onMealPress={openDish}
            />
          ))}
          {renderedDaysCount < days.length && (
            <View style={{ height: (days.length - renderedDaysCount) * COLLAPSED_DAY_HEIGHT }} />
          )}
          <NextPlanNotice
            date={WeightForecastUtils.getNextPlanDate(formatDate, startDate, PLAN_DAYS_COUNT)}
          />
        </View>
      </Animated.ScrollView>
      {!isAccepted && (
        <PlanBottomBar
          plan={plan}
          onStart={() => {
            // Has to be set before the plan is accepted, which the bottom bar does right after
            // this callback. Otherwise the screen would switch to the accepted layout while it
            // closes.
            setClosing(true);
            navigation.goBack();
          }}
        />
      )}
    </View>
  );
}

/**
 * On a screen 390 wide, the text starts at least 171.6 from the top. An inset of 50 gives only
 * 163, so the minimum applies; an inset of 59 gives 172 and takes over. The forecast line is left
 * out if there is no forecast.
 */
function Hero({ startDate, days }: Pick<ReturnType<typeof usePlan>, 'startDate' | 'days'>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const formatDate = useFormatDate();
  const forecast = useWeekForecast(days);

  return (
    <View style={[styles.hero, { paddingTop: Math.max(top + 113, MIN_TEXT_TOP) }]}>
      <View style={styles.dates}>
        <Icons.px16.Calendar fill={colors.textSecondary} />
        <Text style={[styles.datesText, { color: colors.textSecondary }]}>
          {WeightForecastUtils.getDateRange(formatDate, startDate, PLAN_DAYS_COUNT)}
        </Text>
      </View>
      <HyphenatedText
        accessibilityRole="header"
        maxFontScale={1.4}
        style={[styles.title, { color: colors.text }]}
      >
        {t('mealPlan.title')}
      </HyphenatedText>
      {forecast && <Text style={[styles.forecast, { color: colors.textSuccess }]}>{forecast}</Text>}
    </View>
  );
}

/**
 * Expects a date that is already formatted: the first day after the plan.
 */
function NextPlanNotice({ date }: { date: string }) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={[styles.notice, { backgroundColor: colors.card }]}>
      <Icons.px32.InfoFill fill={colors.decorative} />
      <Text style={[styles.noticeText, { color: colors.text }]}>
        {t('mealPlan.nextPlanNotice', { date })}
      </Text>
    </View>
  );
}

/**
 * The image extends 16 beyond both edges, so on a screen 390 wide it measures 422 by about 244.
 * The bar and the close button share a `zIndex`, and the button is on top because it is rendered
 * later.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  image: { position: 'absolute', top: 0, start: -16, end: -16, aspectRatio: 197 / 114 },
  hero: { alignItems: 'center', paddingHorizontal: 24, paddingBottom: 32, gap: 8 },
  dates: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  datesText: Typography.Subheadline15Semibold,
  title: { ...Typography.Title28Bold, textAlign: 'center' },
  forecast: { ...Typography.Callout16Medium, textAlign: 'center' },
  days: { gap: 16 },
  notice: {
    flexDirection: 'row',
    alignItems: 'flex-start',
    gap: 8,
    marginHorizontal: 16,
    padding: 20,
    borderRadius: 25,
    boxShadow: '2px 8px 16px rgba(0, 0, 0, 0.06)',
  },
  noticeText: { ...Typography.Body17Semibold, flex: 1 },
  bar: {
    position: 'absolute',
    top: 0,
    start: 0,
    end: 0,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  barTitle: Typography.Body17Semibold,
  close: { position: 'absolute', zIndex: 1, start: 14, width: 36, height: 36 },
  overImage: { borderRadius: 18, backgroundColor: 'rgba(255, 255, 255, 0.75)' },
});
