import { type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

interface GallerySectionProps {
  title: string;
  /** Lays the children out in a row that wraps. */
  isRow?: boolean;
  children: ReactNode;
}

export function GallerySection({ title, isRow = false, children }: GallerySectionProps) {
  const colors = useTheme();

  return (
    <View style={styles.section}>
      <Text style={[styles.title, { color: colors.textSecondary }]}>{title}</Text>
      <View style={isRow ? styles.row : styles.column}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 8 },
  title: Typography.Footnote13Medium,
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: 12 },
  column: { gap: 8 },
});
