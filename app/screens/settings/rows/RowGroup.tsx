import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useTheme } from '@/app/ui/theme';
import { GroupTitle } from './GroupTitle';

interface RowGroupProps {
  title?: string;
  /** Only for the taps that unlock the developer menu. */
  onTitlePress?: () => void;
  children: ReactNode;
}

export function RowGroup({ title, onTitlePress, children }: RowGroupProps) {
  const colors = useTheme();

  return (
    <View style={styles.group}>
      {title !== undefined && <GroupTitle title={title} onPress={onTitlePress} />}
      <View style={[styles.rows, { backgroundColor: colors.background }]}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { gap: 8 },
  rows: { borderRadius: 20, paddingVertical: 4 },
});
