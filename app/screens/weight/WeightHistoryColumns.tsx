import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { TEXT_END } from '@/platform/device/textStart';
import { useIsLargeText } from '@/app/ui/text';

interface WeightHistoryColumnsProps {
  weight: string;
  change?: string;
  date: string;
  /** Of each column's text. */
  styles: { weight: TextStyle; change: TextStyle; date: TextStyle };
}

/** The texts of a row of the history, and the names over them. In large text the date goes below. */
export function WeightHistoryColumns({ weight, change, date, styles }: WeightHistoryColumnsProps) {
  const isLarge = useIsLargeText();

  return (
    <View style={[layout.row, isLarge && layout.wrapped]}>
      <Text style={[layout.column, styles.weight]}>{weight}</Text>
      <Text style={[layout.column, styles.change]}>{change}</Text>
      <View style={isLarge ? layout.below : layout.end}>
        <Text style={[styles.date, !isLarge && layout.date]}>{date}</Text>
      </View>
    </View>
  );
}

const layout = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', columnGap: 8 },
  wrapped: { flexWrap: 'wrap' },
  // A date with its year takes what the others leave, where they leave anything.
  column: { flexGrow: SCREEN_WIDTH < 360 ? 1 : 0, flexBasis: '30%' },
  end: { flexGrow: 1, flexBasis: '30%', alignItems: 'flex-end' },
  date: { textAlign: TEXT_END },
  below: { flexBasis: '100%' },
});
