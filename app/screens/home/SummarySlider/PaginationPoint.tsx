/*
 * Draws one dot of the page indicator and animates it between its active and inactive look.
 */
import Animated, { useAnimatedStyle, useDerivedValue, withTiming } from 'react-native-reanimated';
import { useSummarySliderStyles } from './SummarySlider.styles';

/**
 * Runs between 0 and 1 in 200 ms. At 0 the dot has an opacity of 0.12 and a scale of 0.75, so its
 * 8 points look like 6; at 1 both reach 1.
 */
function useHighlightStyle(isActive: boolean) {
  const highlight = useDerivedValue(() => withTiming(isActive ? 1 : 0, { duration: 200 }));
  return useAnimatedStyle(() => ({
    opacity: 0.12 + 0.88 * highlight.get(),
    transform: [{ scale: 0.75 + 0.25 * highlight.get() }],
  }));
}

export function PaginationPoint({ isActive }: { isActive: boolean }) {
  const styles = useSummarySliderStyles();
  return <Animated.View style={[styles.point, useHighlightStyle(isActive)]} />;
}
