import { StyleSheet, Text, View } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

/** Shows the unit next to the wheel's number, positioned by an invisible copy of the number. */
export function MacroValue({ value, unit = '%' }: { value: number; unit?: string }) {
  const colors = useTheme();

  return (
    <View aria-hidden style={styles.cell}>
      <View>
        <Text style={styles.number}>{value}</Text>
        <Text numberOfLines={1} style={[styles.unit, { color: colors.text }]}>
          {unit}
        </Text>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  number: { ...Typography.Rounded17Bold, opacity: 0 },
  unit: {
    ...Typography.Rounded17Semibold,
    position: 'absolute',
    start: '100%',
    minWidth: 40,
    marginStart: 4,
  },
});
