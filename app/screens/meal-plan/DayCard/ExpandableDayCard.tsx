/*
 * Draws one day of a plan as a card that opens and closes when its header is pressed. The press
 * flips a state flag, and a progress value follows it from 0 to 1 or back. The height of the list,
 * the chevron and the rows are animated from this one value, so they stay in step. Rows report
 * their measured heights to the card, which sums them to place the rows below and to find its own
 * expanded height. A card that starts expanded lets the normal layout stack its rows instead.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import {
  type ResolvedPlanDay,
  type ResolvedPlanMeal,
} from '@/app/state/mealPlan/MealPlanGenerator';
import { type MealSlot } from '@/app/state/mealPlan/types';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { HyphenatedText } from '@/app/ui/text';
import { StringHelpers } from '@/app/ui/text/StringHelpers';
import { circle, Typography, useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import {
  DISH_IMAGE_SIZE,
  DayCardOffsets,
  ESTIMATED_CONTENT_WIDTH,
  ROW_MIN_HEIGHT,
} from './DayCardOffsets';
import { MealRow } from './MealRow';

interface ExpandableDayCardProps {
  day: ResolvedPlanDay;
  /** Slots whose meals are already in the diary. */
  loggedSlots: readonly MealSlot[];
  /**
   * Read only on mount, where it sets the first state and picks the layout. A later change has no
   * effect until the card gets a new key.
   */
  isInitiallyExpanded?: boolean;
  /** Whether another dish matches the slot. */
  canSwap: (date: string, slot: MealSlot) => boolean;
  /** Without it, dishes can't be swapped. */
  onSwapPress?: (date: string, meal: ResolvedPlanMeal) => void;
  onMealPress: (date: string, meal: ResolvedPlanMeal) => void;
}

const EXPAND_ANIMATION = { duration: 280 };
/**
 * Space below the images of a collapsed card. It shrinks to 0 on expansion, because rows bring
 * their own vertical padding of 20.
 */
const COLLAPSED_MARGIN = 20;
/** Width that the chevron leaves for the date. */
const DATE_WIDTH = SCREEN_WIDTH - 128;

/** Day of the plan. Collapsed, it shows only the images of its dishes. */
export function ExpandableDayCard({
  day,
  loggedSlots,
  isInitiallyExpanded = false,
  canSwap,
  onSwapPress,
  onMealPress,
}: ExpandableDayCardProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const formatDate = useFormatDate();
  // Icons are mirrored in right-to-left layouts, so the chevron has to rotate the other way.
  const direction = useIsRightToLeft() ? -1 : 1;
  // The target state. It flips at once, while `progress` needs 280 ms to catch up.
  const [isExpanded, setExpanded] = useState(isInitiallyExpanded);
  // Cards that are expanded from the start use the normal layout, which needs no measured heights.
  const [isInFlow] = useState(isInitiallyExpanded);
  // The estimate fits the styles below: a margin of 16 and a padding of 24 on both sides make up
  // the 80 that it subtracts.
  const [contentWidth, setContentWidth] = useState(ESTIMATED_CONTENT_WIDTH);
  // Indexed like `day.meals`. Missing heights count as 104, so [120, undefined, 110] puts the
  // third row at 224 and makes the list 334 high.
  const [heights, setHeights] = useState<readonly (number | undefined)[]>([]);
  const count = day.meals.length;
  const date = StringHelpers.capitalizeFirstLetterSafe(formatDate(day.date, 'dddd, D MMMM'));
  const kcal = t('kcal', { count: day.kcal });

  const progress = useDerivedValue<number>(() => withTiming(isExpanded ? 1 : 0, EXPAND_ANIMATION));
  const expandedHeight = DayCardOffsets.getExpandedHeight(heights, count);
  // With three unmeasured rows, the height runs from 64 to 312 and is 188 halfway. An 'auto'
  // height can't be interpolated, so it applies only at exactly 1, and the summed heights take
  // over as soon as a card in the normal layout starts to collapse.
  const contentStyle = useAnimatedStyle(() => ({
    height:
      isInFlow && progress.get() === 1
        ? 'auto'
        : DISH_IMAGE_SIZE + progress.get() * (expandedHeight - DISH_IMAGE_SIZE),
    marginBottom: (1 - progress.get()) * COLLAPSED_MARGIN,
  }));
  // Turns a chevron that points sideways: down at 90 degrees when collapsed, up at 270 when
  // expanded.
  const chevronStyle = useAnimatedStyle(() => ({
    transform: [{ rotate: `${direction * (90 + 180 * progress.get())}deg` }],
  }));

  /** Hidden screens report a size of 0. */
  const updateContentWidth = (width: number) => width > 0 && setContentWidth(width);
  // Returns the same array for a known or zero height, so that React has nothing to render again.
  // Otherwise it copies the array with exactly `count` entries, as state must not be changed in
  // place.
  const setRowHeight = (index: number, height: number) =>
    setHeights(previousHeights =>
      previousHeights[index] === height || !height
        ? previousHeights
        : Array.from({ length: count }, (_, otherIndex) =>
            otherIndex === index ? height : previousHeights[otherIndex],
          ),
    );

  // Rows are keyed by slot and not by dish, so a row survives a swap and can fade from the old
  // image to the new one.
  return (
    <View role="toolbar" aria-label={date} style={[styles.card, { backgroundColor: colors.card }]}>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={joinLabel(date, kcal)}
        accessibilityState={{ expanded: isExpanded }}
        aria-expanded={isExpanded}
        onPress={() => {
          Haptics.tap();
          setExpanded(!isExpanded);
        }}
        style={styles.header}
      >
        <View style={styles.texts}>
          <HyphenatedText availableWidth={DATE_WIDTH} style={[styles.date, { color: colors.text }]}>
            {date}
          </HyphenatedText>
          <Text style={[styles.kcal, { color: colors.textSecondary }]}>{kcal}</Text>
        </View>
        <Animated.View
          style={[styles.chevron, { backgroundColor: colors.background }, chevronStyle]}
        >
          <Icons.px24.ChevronRight fill={colors.text} />
        </Animated.View>
      </Pressable>
      <Animated.View
        role="list"
        onLayout={({ nativeEvent }) => updateContentWidth(nativeEvent.layout.width)}
        style={contentStyle}
      >
        {day.meals.map((meal, index) => (
          <MealRow
            key={meal.slot}
            meal={meal}
            isLogged={loggedSlots.includes(meal.slot)}
            isExpanded={isExpanded}
            isInFlow={isInFlow}
            isLast={index === count - 1}
            progress={progress}
            contentWidth={contentWidth}
            collapsedOffset={DayCardOffsets.getCollapsedOffset(index, count, contentWidth)}
            expandedOffset={DayCardOffsets.getExpandedOffset(heights, index)}
            height={heights[index] || ROW_MIN_HEIGHT}
            onMeasure={height => setRowHeight(index, height)}
            canSwap={!!onSwapPress && canSwap(day.date, meal.slot)}
            onSwapPress={onSwapPress && (() => onSwapPress(day.date, meal))}
            onPress={() => onMealPress(day.date, meal)}
          />
        ))}
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: 16,
    borderRadius: 32,
    paddingHorizontal: 24,
    paddingTop: 20,
    paddingBottom: 8,
    boxShadow: '2px 8px 16px rgba(0, 0, 0, 0.06)',
  },
  header: { flexDirection: 'row', alignItems: 'center', gap: 12, marginBottom: 16 },
  texts: { flex: 1, gap: 4 },
  date: Typography.Subheadline15Semibold,
  kcal: Typography.Footnote13Medium,
  chevron: circle(36),
});
