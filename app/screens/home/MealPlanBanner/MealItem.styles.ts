import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { useIsRoomy } from '@/app/ui/text/useIsRoomy';

export function useMealItemStyles(isLogged: boolean, nameSize: number) {
  const colors = useTheme();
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
      backgroundColor: isLogged ? undefined : colors.darkStrong,
    },
    ground: {
      position: 'absolute',
      width: 18,
      height: 18,
      borderRadius: 9,
      backgroundColor: colors.card,
    },
    slot: {
      ...Typography.Subheadline15Semibold,
      fontSize: nameSize,
      color: isLogged ? colors.textQuiet : colors.textStrong,
      marginTop: 8,
    },
    kcal: { ...Typography.Caption11Medium, color: colors.textQuiet },
  });
}
