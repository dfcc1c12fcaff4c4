import { type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isAndroid } from '@/platform/os';
import { useTheme } from '@/app/ui/theme';

/** Root view of a route with `formSheet` presentation. Rounds the corners on Android. */
export function FormSheetContainer({ color, children }: { color?: string; children: ReactNode }) {
  const colors = useTheme();
  return (
    <View style={[styles.container, { backgroundColor: color ?? colors.card }]}>{children}</View>
  );
}

const TOP_RADIUS = isAndroid() ? 32 : 0;

const styles = StyleSheet.create({
  container: {
    flex: 1,
    borderTopStartRadius: TOP_RADIUS,
    borderTopEndRadius: TOP_RADIUS,
    overflow: 'hidden',
  },
});
