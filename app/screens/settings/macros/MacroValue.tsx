import { StyleSheet, View } from 'react-native';
import { MAX_FONT_SCALE } from '@/app/ui/pickers';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

/** Shows the unit next to the wheel's number, positioned by an invisible copy of the number. */
export function MacroValue({ value, unit = '%' }: { value: number; unit?: string }) {
  const colors = useTheme();

  return (
    <View aria-hidden style={styles.cell}>
      <View>
        <AutoSizeText maxFontScale={MAX_FONT_SCALE} style={styles.number}>
          {value}
        </AutoSizeText>
        <AutoSizeText
          numberOfLines={1}
          maxFontScale={MAX_FONT_SCALE}
          style={[styles.unit, { color: colors.text }]}
        >
          {unit}
        </AutoSizeText>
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
