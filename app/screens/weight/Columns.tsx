import { StyleSheet, Text, type TextStyle, View } from 'react-native';

interface ColumnsProps {
  weight: string;
  change?: string;
  date: string;
  /** Of each column's text. */
  styles: { weight: TextStyle; change: TextStyle; date: TextStyle };
}

/** The texts of a row of the history, and the names over them. */
export const Columns = ({ weight, change, date, styles }: ColumnsProps) => (
  <View style={layout.row}>
    <Text style={[layout.column, styles.weight]}>{weight}</Text>
    <Text style={[layout.column, styles.change]}>{change}</Text>
    <View style={layout.end}>
      <Text style={styles.date}>{date}</Text>
    </View>
  </View>
);

const layout = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  column: { flexGrow: 1, flexBasis: 0 },
  end: { flexGrow: 1, flexBasis: 0, alignItems: 'flex-end' },
});
