import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { isAndroid } from '@/platform/os';
import { circle, Typography, useTheme } from '@/app/ui/theme';

const SLOT_WIDTH = 64;
const BUTTON_HEIGHT = 44;

export function useHeaderStyles() {
  const colors = useTheme();
  const top = useSafeAreaInsets().top + (isAndroid() ? 16 : 0);

  return StyleSheet.create({
    // Negative margin: the Today button below the row overlaps the content.
    header: {
      height: top + 81,
      marginBottom: -27,
      paddingTop: top,
      paddingHorizontal: 16,
      zIndex: 1,
      pointerEvents: 'box-none',
    },
    row: { flexDirection: 'row', alignItems: 'center' },
    slot: { width: SLOT_WIDTH },
    profile: { ...circle(BUTTON_HEIGHT), backgroundColor: colors.card },
    date: { flex: 1 },
    dateButton: {
      height: BUTTON_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 6,
      paddingHorizontal: 4,
    },
    title: {
      ...Typography.Body17Semibold,
      color: colors.textStrong,
      textAlign: 'center',
      flexShrink: 1,
    },
    streak: {
      width: SLOT_WIDTH,
      height: BUTTON_HEIGHT,
      borderRadius: BUTTON_HEIGHT / 2,
      backgroundColor: colors.card,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 2,
      overflow: 'hidden',
    },
    star: { width: 24, height: 24 },
    streakCount: {
      ...Typography.Body17Semibold,
      color: colors.textStrong,
      minWidth: 16,
      maxWidth: 30,
      textAlign: 'center',
    },
    today: {
      position: 'absolute',
      top: top + 49,
      start: 0,
      end: 0,
      flexDirection: 'row',
    },
    // Centered, but never over the text at the start of the calorie summary.
    startSpacer: { flex: 1, minWidth: 120, pointerEvents: 'none' },
    endSpacer: { flex: 1, pointerEvents: 'none' },
    todayPill: {
      height: 32,
      borderRadius: 16,
      paddingStart: 10,
      paddingEnd: 14,
      backgroundColor: colors.darkStrong,
      flexDirection: 'row',
      alignItems: 'center',
      gap: 4,
    },
    todayText: { ...Typography.Footnote13Semibold, color: colors.onDark },
  });
}
