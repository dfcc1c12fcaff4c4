import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

const BADGE_SIZE = 82;
export const ICON_SIZE = 41;

export function useStepTrackerModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    content: {
      alignItems: 'center',
      paddingTop: 12,
      paddingHorizontal: 16,
      paddingBottom: bottom + 16,
    },
    badge: {
      width: BADGE_SIZE,
      height: BADGE_SIZE,
      borderRadius: BADGE_SIZE / 2,
      backgroundColor: withAlpha(colors.good, 0.12),
      alignItems: 'center',
      justifyContent: 'center',
      marginBottom: 20,
    },
    title: { ...Typography.Title28Bold, color: colors.textStrong, textAlign: 'center' },
    text: {
      ...Typography.Callout16Regular,
      color: colors.textQuiet,
      textAlign: 'center',
      marginTop: 8,
      marginHorizontal: 16,
    },
    label: {
      ...Typography.Subheadline15Semibold,
      color: colors.textQuiet,
      textAlign: 'center',
      marginTop: 28,
    },
    goal: { ...Typography.Rounded56Bold, color: colors.textStrong, marginBottom: 28 },
  });
}
