import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { useIsRoomy } from '@/app/ui/text/useIsRoomy';

export function useMealItemStyles(isLogged: boolean, nameSize: number) {
  const theme = useTheme();
  const size = useIsRoomy() ? 64 : 56;

  return StyleSheet.create({
    place: { flex: 1 },
    item: { alignItems: 'center' },
    picture: { width: size, height: size, borderRadius: size / 2, opacity: isLogged ? 0.4 : 1 },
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
      fontSize: nameSize,
      color: isLogged ? theme.R2_04 : theme.R2_01,
      marginTop: 8,
    },
    kcal: { ...Typography.Caption11Medium, color: isLogged ? theme.R2_04 : theme.R2_02 },
  });
}
