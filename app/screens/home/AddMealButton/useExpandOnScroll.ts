/*
 * Turns the scroll position into the button's width. The position within the expansion range
 * becomes an eased progress from 0 to 1, which then blends the compact and full widths. A separate
 * reaction watches for the end of the range and triggers the haptic tap.
 */
import { useWindowDimensions } from 'react-native';
import {
  Easing,
  type SharedValue,
  useAnimatedReaction,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { type ExpansionRange } from './getAddMealButtonExpansionRange';

const WIDTH_ANIMATION = { duration: 180, easing: Easing.out(Easing.cubic) };
const easeProgress = Easing.inOut(Easing.cubic);

const SIDE_MARGIN = 16;

export interface ScrollProgress {
  scrollOffset: SharedValue<number>;
  expansionRange: Readonly<SharedValue<ExpansionRange>>;
}

/** Expands the button while scrolling, on the UI thread, with haptic feedback at the full width. */
export function useExpandOnScroll({
  scrollOffset,
  expansionRange,
  compactWidth,
}: ScrollProgress & { compactWidth: number }) {
  const expandedWidth = useWindowDimensions().width - 2 * SIDE_MARGIN;
  const triggerHapticTap = () => Haptics.tap();

  const progress = useDerivedValue(() => {
    const { startOffset, endOffset } = expansionRange.get();
    // An empty range means that the button stays compact. Returning here also avoids a division by
    // zero below.
    if (endOffset <= startOffset) return withTiming(0, WIDTH_ANIMATION);
    // With a range of 544 to 664, an offset of 604 gives 0.5, which easing leaves at 0.5: half way
    // between both widths.
    const scrollProgress = (scrollOffset.get() - startOffset) / (endOffset - startOffset);
    return withTiming(easeProgress(Math.min(Math.max(scrollProgress, 0), 1)), WIDTH_ANIMATION);
  });

  useAnimatedReaction(
    () => {
      const { startOffset, endOffset } = expansionRange.get();
      return endOffset > startOffset && scrollOffset.get() >= endOffset;
    },
    (isExpanded, wasExpanded) => {
      // The previous value is null on the first run, so a button that starts out expanded gives no
      // tap.
      if (isExpanded && wasExpanded === false) scheduleOnRN(triggerHapticTap);
    },
  );

  const widthStyle = useAnimatedStyle(() => {
    const width = compactWidth + (expandedWidth - compactWidth) * progress.get();
    // A long label can make the compact width exceed the full width, so the result is capped.
    return { width: Math.min(width, expandedWidth) };
  });

  return { widthStyle, expandedWidth };
}
