import { StyleSheet } from 'react-native';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

export const ENTRY_HEIGHT = 48;

export function useMenuPanelStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    container: { flex: 1, paddingHorizontal: 16 },
    panel: {
      minWidth: 220,
      maxWidth: 300,
      borderRadius: 20,
      flexShrink: 1,
      overflow: 'hidden',
      backgroundColor: colors.card,
      boxShadow: '0 8px 32px rgba(0, 0, 0, 0.16)',
    },
    entry: {
      minHeight: ENTRY_HEIGHT,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 16,
      paddingVertical: 8,
      paddingHorizontal: 16,
    },
    separator: {
      borderTopWidth: StyleSheet.hairlineWidth,
      borderTopColor: withAlpha(colors.black, 0.08),
    },
    pressed: { backgroundColor: colors.background },
    title: { ...Typography.Body17Regular, flexShrink: 1 },
  });
}
