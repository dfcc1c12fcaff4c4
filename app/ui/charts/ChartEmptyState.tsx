import { type ReactNode } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import { RndBlurView } from '@/app/ui/blur/RndBlurView';
import { Typography, useTheme } from '@/app/ui/theme';

interface ChartEmptyStateProps {
  title: string;
  description: string;
  /** Button that adds the first record. */
  children?: ReactNode;
}

/** Covers a chart without data and explains what it will show. */
export function ChartEmptyState({ title, description, children }: ChartEmptyStateProps) {
  const colors = useTheme();

  return (
    <View style={styles.cover}>
      <RndBlurView style={StyleSheet.absoluteFill} />
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      <Text style={[styles.description, { color: colors.textSecondary }]}>{description}</Text>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 57,
    gap: 8,
  },
  title: { ...Typography.Title20Semibold, textAlign: 'center' },
  description: { ...Typography.Subheadline15Regular, textAlign: 'center' },
});
