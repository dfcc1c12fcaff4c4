import { StyleSheet, View } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';

export function ProgressBar({ percent }: { percent: number }) {
  const colors = useTheme();
  const progress = Math.min(percent, 100);

  return (
    <View style={styles.bar}>
      {progress > 0 && (
        <View style={[styles.part, { width: `${progress}%`, backgroundColor: colors.accent }]} />
      )}
      {progress < 100 && (
        <View style={[styles.part, styles.remaining, { backgroundColor: colors.fill }]}>
          <Icons.WeightWidgetProgressPattern width="100%" height="100%" />
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { height: 44, flexDirection: 'row', gap: 8, marginTop: 12 },
  part: { borderRadius: 12, overflow: 'hidden', flexShrink: 1 },
  remaining: { flex: 1, minWidth: 12 },
});
