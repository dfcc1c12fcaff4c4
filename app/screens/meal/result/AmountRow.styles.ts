import { StyleSheet } from 'react-native';
import { circle, Typography, useTheme } from '@/app/ui/theme';

export function useAmountRowStyles({ isInvalid }: { isInvalid: boolean }) {
  const colors = useTheme();
  const box = { height: 62, borderRadius: 20, backgroundColor: colors.card } as const;

  return StyleSheet.create({
    row: { flexDirection: 'row', gap: 4 },
    field: {
      ...box,
      flex: 1,
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: isInvalid ? colors.error : colors.card,
      backgroundColor: isInvalid ? colors.fieldInvalid : colors.card,
    },
    input: {
      ...Typography.Rounded22Semibold,
      lineHeight: undefined,
      height: '100%',
      padding: 0,
      textAlign: 'center',
      color: isInvalid ? colors.textDanger : colors.text,
    },
    switchContainer: { flex: 2.2 },
    switch: {
      ...box,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 8,
      paddingStart: 20,
      paddingEnd: 13,
    },
    unit: { ...Typography.Body17Semibold, color: colors.text, flexShrink: 1 },
    arrows: { ...circle(36), backgroundColor: colors.background },
    dimmed: { opacity: 0.66 },
  });
}
