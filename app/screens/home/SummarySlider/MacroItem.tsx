/*
 * Draws one nutrient as a name, an animated bar and an amount such as "45 / 120 g". The raw value
 * and goal drive the bar through useFillStyle, while the texts use rounded numbers. The amount and
 * the track are built once and then placed in one of two layouts, depending on the text size.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { roundMacros } from '@/app/state/formulas/MathUtils';
import { FitText, useIsLargeText } from '@/app/ui/text';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { useMacroItemStyles } from './MacroItem.styles';

interface MacroItemProps {
  title: string;
  /** In grams, like the goal. */
  value: number;
  goal: number;
  fillColor: string;
}

/**
 * Turns the ratio into an animated width. It is clamped, so 150 of 100 fills the bar without
 * overflowing, and a goal of 0 gives an empty bar instead of a division by zero. The shared value
 * starts at the current progress, so the bar appears at its final width on mount and moves when
 * the numbers change.
 */
function useFillStyle(value: number, goal: number) {
  const progress = goal > 0 ? Math.min(Math.max(value / goal, 0), 1) : 0;
  const animatedProgress = useSharedValue(progress);
  useEffect(
    () => animatedProgress.set(withTiming(progress, { duration: 300 })),
    [animatedProgress, progress],
  );
  // 75 of 150 gives a progress of 0.5 and a width of 50%. The style follows the shared value, so
  // the animation needs no React renders.
  return useAnimatedStyle(() => ({ width: `${animatedProgress.get() * 100}%` }));
}

export function MacroItem({ title, value, goal, fillColor }: MacroItemProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const styles = useMacroItemStyles();
  const fillStyle = useFillStyle(value, goal);
  const isLargeText = useIsLargeText();
  // Rounded for the texts alone, so the bar can move a little while the number stays the same.
  const eaten = roundMacros(value);
  const goalText = `/ ${t('gram', { count: roundMacros(goal) })}`;
  // A single element for screen readers instead of three.
  const accessibilityProps = {
    accessible: true,
    accessibilityRole: 'image',
    accessibilityLabel: joinLabel(title, `${eaten} ${goalText}`),
  } as const;

  const amount = (
    <Text numberOfLines={1} style={styles.amount}>
      {`${eaten} `}
      <Text style={styles.goal}>{goalText}</Text>
    </Text>
  );
  const track = (
    <View style={styles.track}>
      <Animated.View style={[styles.fill, { backgroundColor: fillColor }, fillStyle]} />
    </View>
  );

  // Large text puts the name and the amount on a line above the bar, where they can wrap.
  // Otherwise the amount goes below the bar and the name shrinks to fit its column.
  if (isLargeText) {
    return (
      <View {...accessibilityProps} style={styles.item}>
        <View style={styles.line}>
          <Text style={styles.title}>{title}</Text>
          {amount}
        </View>
        {track}
      </View>
    );
  }
  return (
    <View {...accessibilityProps} style={styles.item}>
      <View style={styles.wide}>
        <FitText style={styles.title}>{title}</FitText>
      </View>
      {track}
      <View style={styles.wide}>{amount}</View>
    </View>
  );
}
