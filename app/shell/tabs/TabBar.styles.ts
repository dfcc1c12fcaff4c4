import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useTheme, withAlpha } from '@/app/ui/theme';

export function useTabBarStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    layer: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 0 },
    inset: {
      position: 'absolute',
      start: 0,
      end: 0,
      bottom: 0,
      height: bottom,
      backgroundColor: colors.backgroundHome,
      pointerEvents: 'none',
    },
    fade: { position: 'absolute', start: 0, end: 0, bottom, height: 68 },
    pill: {
      position: 'absolute',
      start: 24,
      end: 24,
      bottom: bottom + 6,
      flexDirection: 'row',
      padding: 3,
      borderWidth: 1,
      borderColor: colors.backgroundHome,
      borderRadius: 31,
      backgroundColor: colors.card,
      boxShadow: `0 8px 16px ${withAlpha(colors.shadow, 0.08)}`,
    },
  });
}
