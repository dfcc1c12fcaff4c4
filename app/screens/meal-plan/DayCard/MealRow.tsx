/*
 * Draws one dish that is only a round image in a collapsed card and a full row in an expanded one.
 * Both states share the same elements: transforms driven by the card's progress move the row,
 * while its texts, swap button and divider fade. The row reports its layout height to the card and
 * gets back its offsets, which also depend on the rows before it. What can't be animated
 * gradually, such as the pressable width, switches with the expanded flag.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { type ResolvedPlanMeal } from '@/app/state/mealPlan/MealPlanGenerator';
import { PressableScale, RoundButton } from '@/app/ui/buttons';
import { DishName, FitText, AutoSizeText } from '@/app/ui/text';
import { keepUnitsTogether } from '@/app/ui/text/keepUnitsTogether';
import { Icons } from '@/app/ui/icons';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { usePlannedMealLabel } from '@/app/ui/mealRow/usePlannedMealLabel';
import { circle, Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { DISH_IMAGE_SIZE, ROW_MIN_HEIGHT } from './DayCardOffsets';

interface MealRowProps {
  meal: ResolvedPlanMeal;
  isLogged: boolean;
  /**
   * Target state of the card, which changes before `progress` does. It sets the pressable width,
   * whether the texts are hidden from screen readers and whether the swap button exists.
   */
  isExpanded: boolean;
  /** Positioned by the normal layout instead of `expandedOffset`. */
  isInFlow: boolean;
  isLast: boolean;
  /** Expansion of the card, from 0 to 1. */
  progress: SharedValue<number>;
  contentWidth: number;
  /** Horizontal position in a collapsed card. */
  collapsedOffset: number;
  /** Vertical position in an expanded card. */
  expandedOffset: number;
  /**
   * Measured height, or the minimum until there is one. It only serves to align the image in a
   * collapsed card.
   */
  height: number;
  onMeasure: (height: number) => void;
  canSwap: boolean;
  /**
   * If set, space is reserved for the button, even while `canSwap` is false and disables it.
   */
  onSwapPress?: () => void;
  onPress: () => void;
}

/**
 * Used in the styles and in the calculation of the text width, which must agree.
 */
const GAP = 16;
const SWAP_BUTTON_SIZE = 36;
const SWAP_FADE_MS = 300;

/** Planned dish. When the card expands, the image moves into its row and the texts fade in. */
export function MealRow({
  meal,
  isLogged,
  isExpanded,
  isInFlow,
  isLast,
  progress,
  contentWidth,
  collapsedOffset,
  expandedOffset,
  height,
  onMeasure,
  canSwap,
  onSwapPress,
  onPress,
}: MealRowProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { colon } = usePunctuation();
  const getLabel = usePlannedMealLabel();
  // Unlike `start` and `end`, `translateX` isn't mirrored in right-to-left layouts, so its sign
  // has to change.
  const direction = useIsRightToLeft() ? -1 : 1;
  // Keeps the dish of the first render for comparison. The first image appears without a
  // transition, and later ones fade in.
  const [initialDishId] = useState(meal.dishId);
  const [isSwapped, setSwapped] = useState(false);
  // Setting state while rendering makes React render again right away, before the new image is
  // shown. The check of `isSwapped` prevents an endless loop. The flag is never reset, so
  // returning to the first dish fades too.
  if (meal.dishId !== initialDishId && !isSwapped) setSwapped(true);
  // A content width of 310 leaves 310 - 64 - 16 = 230, or 178 with a swap button. The limit of 0
  // prevents a negative width in a very narrow card.
  const textWidth = Math.max(
    0,
    contentWidth - DISH_IMAGE_SIZE - GAP - (onSwapPress ? SWAP_BUTTON_SIZE + GAP : 0),
  );

  // Aligns the image with the top of a collapsed card.
  const collapsedTop = (DISH_IMAGE_SIZE - height) / 2;
  // In the normal layout, rows are already at their expanded position.
  const layoutOffset = isInFlow ? expandedOffset : 0;

  // With a height of 104, `collapsedTop` is -20, which cancels the row's padding. For an expanded
  // offset of 208, the row is moved by -20 when collapsed, 94 halfway and 208 when expanded. In
  // the normal layout, 208 is subtracted from each of these, so an expanded row isn't moved at
  // all.
  const rowStyle = useAnimatedStyle(() => ({
    transform: [
      { translateX: direction * (1 - progress.get()) * collapsedOffset },
      {
        translateY:
          progress.get() * expandedOffset + (1 - progress.get()) * collapsedTop - layoutOffset,
      },
    ],
  }));
  const textStyle = useAnimatedStyle(() => ({
    opacity: progress.get(),
    // Scaled down, since browsers show the focus ring around transparent elements too.
    transform: [{ scale: progress.get() ? 1 : 0.01 }],
  }));

  // Collapsed rows lie on top of each other at full width. They let touches through outside their
  // children, and the dish shrinks to its image, so that each image can be pressed. Transforms
  // don't affect `onLayout`, so the animation itself doesn't cause new measurements.
  return (
    <Animated.View
      role="listitem"
      pointerEvents="box-none"
      onLayout={({ nativeEvent }) => onMeasure(nativeEvent.layout.height)}
      style={[!isInFlow && styles.container, rowStyle]}
    >
      <View pointerEvents="box-none" style={styles.row}>
        <PressableScale
          accessibilityLabel={getLabel(meal, isLogged)}
          withHaptic
          onPress={onPress}
          style={[
            styles.dish,
            { width: isExpanded ? DISH_IMAGE_SIZE + GAP + textWidth : DISH_IMAGE_SIZE },
          ]}
        >
          <View>
            <View style={[styles.imageContainer, { backgroundColor: colors.background }]}>
              <Image
                source={meal.image}
                transition={isSwapped ? SWAP_FADE_MS : null}
                style={[styles.image, isLogged && styles.faded]}
              />
            </View>
            {isLogged && (
              <View style={[styles.badge, { backgroundColor: colors.card }]}>
                <Icons.px24.CheckmarkCircleGreen />
              </View>
            )}
          </View>
          <Animated.View
            aria-hidden={!isExpanded}
            pointerEvents="none"
            style={[styles.texts, { width: textWidth }, textStyle]}
          >
            <FitText maxFontScale={1.4} style={[styles.small, { color: colors.textSecondary }]}>
              {t(`mealPlan.slots.${meal.slot}`)}
            </FitText>
            <DishName
              availableWidth={textWidth}
              maxFontScale={1.4}
              style={[
                Typography.Body17Semibold,
                { color: isLogged ? colors.textSecondary : colors.text },
              ]}
            >
              {t(meal.nameKey)}
            </DishName>
            <AutoSizeText
              maxFontScale={1.4}
              style={[styles.small, { color: colors.textSecondary }]}
            >
              {keepUnitsTogether(
                t('mealPlan.kcalTime', { kcal: meal.kcal, min: meal.prepMinutes }),
              )}
            </AutoSizeText>
          </Animated.View>
        </PressableScale>
        {onSwapPress && isExpanded && (
          <Animated.View style={textStyle}>
            <RoundButton
              Icon={Icons.px24.Swap}
              accessibilityLabel={[t('mealPlan.swap'), t(meal.nameKey)].join(colon)}
              backgroundColor={colors.background}
              disabled={!canSwap}
              hitSlop={12}
              onPress={onSwapPress}
            />
          </Animated.View>
        )}
      </View>
      {!isLast && (
        <Animated.View
          pointerEvents="none"
          style={[styles.divider, { backgroundColor: withAlpha(colors.dark, 0.1) }, textStyle]}
        />
      )}
    </Animated.View>
  );
}

/**
 * The minimum row height of 104 is the image plus a vertical padding of 20 on both sides. The
 * divider starts where the texts do, and its negative end extends it through the card's padding to
 * the edge.
 */
const styles = StyleSheet.create({
  container: { position: 'absolute', top: 0, start: 0, end: 0 },
  row: {
    minHeight: ROW_MIN_HEIGHT,
    paddingVertical: 20,
    flexDirection: 'row',
    alignItems: 'center',
    gap: GAP,
  },
  dish: { flexDirection: 'row', alignItems: 'center', gap: GAP },
  imageContainer: {
    width: DISH_IMAGE_SIZE,
    height: DISH_IMAGE_SIZE,
    borderRadius: DISH_IMAGE_SIZE / 2,
    overflow: 'hidden',
  },
  image: { width: '100%', height: '100%' },
  faded: { opacity: 0.4 },
  badge: { ...circle(18), position: 'absolute', end: -2, bottom: -2 },
  texts: { gap: 6 },
  small: Typography.Footnote13Semibold,
  divider: {
    position: 'absolute',
    start: DISH_IMAGE_SIZE + GAP,
    end: -24,
    bottom: 0,
    height: StyleSheet.hairlineWidth,
  },
});
