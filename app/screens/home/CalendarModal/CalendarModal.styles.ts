import { StyleSheet, useWindowDimensions } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useFontScale } from '@/app/ui/text';
import { circle, Typography, useTheme, withAlpha } from '@/app/ui/theme';

const MAX_MARGIN = 8;
const MAX_PADDING = 12;
/** Minimum size of a touch target. */
const MIN_DAY_WIDTH = 44;
const DAY_CIRCLE_SIZE = 38;
const WEEK_GAP = 4;
const PAGE_HEIGHT = 282;
const BUTTON_SIZE = 40;
/** At the default font size. If there is less space for the month, the buttons wrap. */
const MIN_TITLE_WIDTH = 72;

/** Returns the space on each side of a week whose days have the minimum width. */
const getSideSpace = (width: number) => Math.max(0, (width - 7 * MIN_DAY_WIDTH) / 2);

const useMargin = () => Math.min(MAX_MARGIN, getSideSpace(useWindowDimensions().width));

export const usePageWidth = () => useWindowDimensions().width - 2 * useMargin();

export function useCalendarModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const margin = useMargin();
  const pageWidth = usePageWidth();
  // Reduces the spacing: long translations of "Today" would leave no space for the month.
  const isNarrow = pageWidth < 350;
  const gap = isNarrow ? 4 : 8;
  const fontScale = useFontScale();

  return StyleSheet.create({
    card: {
      margin,
      marginTop: 0,
      paddingTop: 24,
      paddingBottom: bottom + 16,
      borderTopStartRadius: 38,
      borderTopEndRadius: 38,
      borderBottomStartRadius: 54,
      borderBottomEndRadius: 54,
      backgroundColor: colors.card,
      overflow: 'hidden',
    },

    header: {
      flexDirection: 'row',
      flexWrap: 'wrap',
      alignItems: 'center',
      gap,
      paddingStart: isNarrow ? 20 : 24,
      paddingEnd: isNarrow ? 12 : 16,
      marginBottom: 20,
    },
    title: { ...Typography.Title22Bold, color: colors.textStrong, flexShrink: 1 },
    titleBox: { flex: 1, minWidth: MIN_TITLE_WIDTH * fontScale },
    year: { color: colors.textSecondary },
    buttons: { flexDirection: 'row', gap },
    arrow: { ...circle(BUTTON_SIZE), backgroundColor: colors.backgroundHome },
    next: { transform: [{ rotate: '180deg' }] },
    today: {
      minWidth: 72,
      height: BUTTON_SIZE,
      borderRadius: BUTTON_SIZE / 2,
      paddingHorizontal: isNarrow ? 8 : 12,
      backgroundColor: colors.backgroundHome,
      alignItems: 'center',
      justifyContent: 'center',
    },
    todayText: { ...Typography.Subheadline15Semibold, color: colors.textStrong },

    week: {
      flexDirection: 'row',
      paddingHorizontal: Math.min(MAX_PADDING, getSideSpace(pageWidth)),
    },
    weekday: {
      ...Typography.Subheadline15Semibold,
      flex: 1,
      textAlign: 'center',
      color: colors.textSecondary,
      marginBottom: 4,
    },

    pages: { height: PAGE_HEIGHT },
    page: { position: 'absolute', top: 0, width: pageWidth },
    // The whole cell is pressable.
    dayCell: {
      flex: 1,
      height: DAY_CIRCLE_SIZE + 2 * WEEK_GAP,
      borderRadius: DAY_CIRCLE_SIZE / 2,
      alignItems: 'center',
      justifyContent: 'center',
    },
    day: circle(DAY_CIRCLE_SIZE),
    dayText: { ...Typography.Body17Semibold, color: colors.text },
    futureDayText: { color: colors.textSecondary },
    highlightedDayText: { color: colors.textHighlight },
    selected: { backgroundColor: withAlpha(colors.brand, 0.16) },
    selectedToday: { backgroundColor: colors.brand },
    selectedTodayText: { color: colors.text },
  });
}
