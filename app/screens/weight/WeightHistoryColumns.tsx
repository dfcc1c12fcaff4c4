import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { TEXT_END } from '@/platform/device/textStart';
import { useIsLargeText } from '@/app/ui/text';

interface WeightHistoryColumnsProps {
  weight: string;
  change?: string;
  date: string;
  styles: { weight: TextStyle; change: TextStyle; date: TextStyle };
}

/** Texts of an entry, or the column titles. With large text, the date moves to a second line. */
export function WeightHistoryColumns({ weight, change, date, styles }: WeightHistoryColumnsProps) {
  const isLarge = useIsLargeText();

  return (
    <View style={[layout.row, isLarge && layout.wrapped]}>
      <Text style={[layout.column, styles.weight]}>{weight}</Text>
      <Text style={[layout.column, styles.change]}>{change}</Text>
      <View style={isLarge ? layout.secondLine : layout.end}>
        <Text style={[styles.date, !isLarge && layout.date]}>{date}</Text>
      </View>
    </View>
  );
}

const layout = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  wrapped: { flexWrap: 'wrap' },
  // On wider screens, only the date grows, so that it fits on one line with its year.
  column: { flexGrow: SCREEN_WIDTH < 360 ? 1 : 0, flexBasis: '30%' },
  end: { flexGrow: 1, flexBasis: '30%', alignItems: 'flex-end' },
  date: { textAlign: TEXT_END },
  secondLine: { flexBasis: '100%' },
});
