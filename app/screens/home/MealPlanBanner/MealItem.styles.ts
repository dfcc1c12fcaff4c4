import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useMealItemStyles(isLogged: boolean) {
  const theme = useTheme();

  return StyleSheet.create({
    place: { flex: 1 },
    item: { alignItems: 'center' },
    picture: { width: 64, height: 64, borderRadius: 32, opacity: isLogged ? 0.4 : 1 },
    badge: {
      position: 'absolute',
      bottom: -2,
      end: -2,
      width: 24,
      height: 24,
      borderRadius: 12,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: isLogged ? undefined : theme.R3_01,
    },
    ground: {
      position: 'absolute',
      width: 18,
      height: 18,
      borderRadius: 9,
      backgroundColor: theme.R1_04,
    },
    slot: {
      ...Typography.Subheadline15Semibold,
      color: isLogged ? theme.R2_04 : theme.R2_01,
      marginTop: 8,
    },
    kcal: { ...Typography.Caption11Medium, color: isLogged ? theme.R2_04 : theme.R2_02 },
  });
}
