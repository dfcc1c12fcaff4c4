/*
 * Builds the styles shared by the steps and activity cards and by the card for connecting a health
 * store. Two independent switches shape them: a wide layout gets bigger type and padding, and
 * large text stacks the cards. Rows of numbers have a fixed height that follows the font scale,
 * because their overflow is clipped on purpose. The sizes depend on each other, so the padding,
 * the add button and the margin beside it should be changed together.
 */
import { StyleSheet } from 'react-native';
import { circle, Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { useIsWideLayout } from '@/app/ui/text/useIsWideLayout';
import { useIsLargeText, useFontScale } from '@/app/ui/text';

/**
 * Also sets the space that the burned calories leave free for the button.
 */
const ADD_BUTTON_SIZE = 36;

export function useHealthSlideStyles() {
  const colors = useTheme();
  const isWideLayout = useIsWideLayout();
  const isLargeText = useIsLargeText();
  // Heights don't grow with the font by themselves, so the line is scaled here: 22 at a font scale
  // of 1.5 gives 33. The steps row is at least 28 high, so at a scale of 1 it keeps 28 even in the
  // narrow layout.
  const lineHeight = (isWideLayout ? 28 : 22) * useFontScale();
  // The add button sits 4 closer to the edge than the content. With a padding of 12 it covers 8 to
  // 44 from the end of the card, and the burned row ends at 12 + 32 = 44, so the two touch without
  // overlapping.
  const padding = isWideLayout ? 20 : 12;
  const numberStyle = {
    ...(isWideLayout ? Typography.Title22Bold : Typography.Body17Bold),
    color: colors.textStrong,
  };

  // In a row, a basis of 0 with equal growth gives both cards the same width whatever their
  // content. In a column, the minimum height of 0 cancels the one from the slider's card style, so
  // two stacked cards don't each claim the full height.
  return StyleSheet.create({
    cards: { flexGrow: 1, flexDirection: isLargeText ? 'column' : 'row', gap: 12 },
    card: isLargeText ? { flexGrow: 1, minHeight: 0 } : { flexGrow: 1, flexBasis: 0 },
    pressArea: {
      flexGrow: 1,
      justifyContent: 'space-between',
      padding,
      paddingVertical: isLargeText ? 12 : 20,
    },
    header: { flexDirection: 'row', alignItems: 'center', gap: 4 },
    title: { ...Typography.Subheadline15Semibold, color: colors.textSecondary, flexShrink: 1 },
    steps: {
      flexDirection: 'row',
      alignItems: 'flex-end',
      height: Math.max(lineHeight, 28),
      overflow: 'hidden',
    },
    stepsValue: { ...numberStyle, flexShrink: 0 },
    stepsGoal: { color: colors.textSecondary, flexShrink: 0, marginBottom: isWideLayout ? 2 : 1 },
    smallStepsGoal: { marginBottom: isWideLayout ? 3 : 1 },
    // A unit that doesn't fit wraps to the next line, which is clipped.
    burned: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'baseline',
      columnGap: 4,
      height: lineHeight,
      marginEnd: ADD_BUTTON_SIZE - 4,
      overflow: 'hidden',
    },
    burnedValue: numberStyle,
    unit: {
      ...(isWideLayout ? Typography.Subheadline15Semibold : Typography.Footnote13Semibold),
      color: colors.textStrong,
    },
    add: {
      ...circle(ADD_BUTTON_SIZE),
      position: 'absolute',
      end: padding - 4,
      bottom: 16,
      backgroundColor: withAlpha(colors.success, 0.1),
    },
    connect: {
      flexDirection: 'row',
      alignItems: 'center',
      gap: 12,
      paddingHorizontal: 20,
    },
    pressed: { opacity: 0.84 },
    connectTexts: { flex: 1, alignItems: 'flex-start', gap: 10 },
    connectTitle: { ...Typography.Body17Semibold, color: colors.textStrong },
    pill: {
      height: 36,
      borderRadius: 18,
      paddingHorizontal: 16,
      justifyContent: 'center',
      backgroundColor: withAlpha(colors.water, 0.1),
    },
    pillText: { ...Typography.Subheadline15Semibold, color: colors.textWater },
    image: { width: 72, height: 72 },
  });
}
