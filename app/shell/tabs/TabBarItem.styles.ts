import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

const HEIGHT = 54;

export function useTabBarItemStyles(isSelected: boolean, isLast: boolean) {
  const colors = useTheme();

  return StyleSheet.create({
    button: {
      flex: 1,
      height: HEIGHT,
      borderRadius: HEIGHT / 2,
      marginEnd: isLast ? 0 : -6,
      justifyContent: 'center',
    },
    selection: {
      ...StyleSheet.absoluteFill,
      borderRadius: HEIGHT / 2,
      backgroundColor: colors.track,
      pointerEvents: 'none',
    },
    content: { alignItems: 'center', gap: 1 },
    label: {
      ...Typography.Caption10Semibold,
      // Neighbouring tabs overlap, but their labels must not.
      marginHorizontal: 4,
      color: isSelected ? colors.textStrong : colors.textSecondary,
    },
  });
}
