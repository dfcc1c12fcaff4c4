import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export const ENTRY_HEIGHT = 48;

export function useMenuPanelStyles() {
  const { C1, C2, C34 } = useTheme();

  return StyleSheet.create({
    place: { flex: 1, paddingHorizontal: 16 },
    panel: {
      minWidth: 220,
      maxWidth: 300,
      borderRadius: 20,
      flexShrink: 1,
      overflow: 'hidden',
      backgroundColor: C2,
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
    line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: C34 },
    pressed: { backgroundColor: C1 },
    title: { ...Typography.Body17Regular, flexShrink: 1 },
  });
}
