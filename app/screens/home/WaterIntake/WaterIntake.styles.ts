import { StyleSheet } from 'react-native';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

const PADDING = 20;
const BUTTON_HEIGHT = 44;

export function useWaterIntakeStyles() {
  const theme = useTheme();

  return StyleSheet.create({
    card: {
      height: 184,
      marginTop: 16,
      marginHorizontal: 16,
      borderRadius: 32,
      backgroundColor: theme.R1_04,
    },
    pressArea: { flex: 1, paddingTop: 24, paddingHorizontal: 24 },
    titleRow: { flexDirection: 'row', alignItems: 'center', gap: 4, height: 20 },
    title: { ...Typography.Subheadline15Semibold, color: theme.R2_02 },
    amountRow: { flexDirection: 'row', alignItems: 'flex-end', gap: 6, marginTop: 8, height: 48 },
    // Digits run from left to right in every language.
    number: { flexDirection: 'row', direction: 'ltr' },
    point: { ...Typography.HugeTitle40Bold, color: theme.R2_01 },
    goal: { ...Typography.Title22Bold, color: theme.R2_04, marginBottom: 6 },
    add: {
      position: 'absolute',
      start: PADDING,
      end: PADDING,
      bottom: PADDING,
      height: BUTTON_HEIGHT,
      borderRadius: BUTTON_HEIGHT / 2,
      backgroundColor: withAlpha(theme.R6_05, 0.1),
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
    },
    pressed: { opacity: 0.84 },
    addText: { ...Typography.Subheadline15Semibold, color: theme.R6_05 },
  });
}
