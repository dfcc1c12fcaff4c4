import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function useAmountRowStyles({ isInvalid }: { isInvalid: boolean }) {
  const { C1, C2, C3, C41, C44 } = useTheme();
  const box = { height: 62, borderRadius: 20, backgroundColor: C2 } as const;

  return StyleSheet.create({
    row: { flexDirection: 'row', gap: 4 },
    field: {
      ...box,
      flex: 1,
      justifyContent: 'center',
      borderWidth: 1,
      borderColor: isInvalid ? C41 : C2,
      backgroundColor: isInvalid ? C44 : C2,
    },
    input: {
      ...Typography.Rounded22Semibold,
      lineHeight: undefined,
      height: '100%',
      padding: 0,
      textAlign: 'center',
      color: isInvalid ? C41 : C3,
    },
    switchPlace: { flex: 2.2 },
    switch: {
      ...box,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 8,
      paddingStart: 20,
      paddingEnd: 13,
    },
    unit: { ...Typography.Body17Semibold, color: C3, flexShrink: 1 },
    arrows: {
      width: 36,
      height: 36,
      borderRadius: 18,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: C1,
    },
    dimmed: { opacity: 0.4 },
  });
}
