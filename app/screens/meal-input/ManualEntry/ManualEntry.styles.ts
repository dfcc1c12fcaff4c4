import { StyleSheet } from 'react-native';
import { isAndroid } from '@/platform/os';
import { Typography, useTheme } from '@/app/ui/theme';

const TOP_RADIUS = isAndroid() ? 32 : 0;

export function useManualEntryStyles() {
  const { C2, C3, C7 } = useTheme();

  return StyleSheet.create({
    layout: { flex: 1, backgroundColor: C2 },
    scroll: { flex: 1, borderTopStartRadius: TOP_RADIUS, borderTopEndRadius: TOP_RADIUS },
    content: { padding: 16, paddingTop: 52, paddingBottom: 96 },
    name: { marginBottom: 40 },
    label: { ...Typography.Body17Semibold, color: C3, flexShrink: 1 },
    chips: { flex: 1, rowGap: 4 },
    heading: {
      ...Typography.Subheadline15Semibold,
      color: C7,
      marginTop: 24,
      marginBottom: 16,
    },
    nutrient: { flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
    bar: { position: 'absolute', start: 0, end: 0, bottom: 0, height: 64, paddingHorizontal: 16 },
  });
}
