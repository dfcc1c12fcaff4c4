import { StyleSheet, View } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';

/** The way to the goal: what is done, and what is still ahead. */
export function ProgressBar({ percent }: { percent: number }) {
  const colors = useTheme();
  const done = Math.min(percent, 100);

  return (
    <View style={styles.bar}>
      {done > 0 && (
        <View style={[styles.part, { width: `${done}%`, backgroundColor: colors.accent }]} />
      )}
      {done < 100 && (
        <View style={[styles.part, styles.ahead, { backgroundColor: colors.fill }]}>
          <Icons.WeightWidgetProgressPattern width="100%" height="100%" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', gap: 8, marginTop: 12 },
  part: { borderRadius: 12, overflow: 'hidden', flexShrink: 1 },
  ahead: { flex: 1, minWidth: 12 },
});
