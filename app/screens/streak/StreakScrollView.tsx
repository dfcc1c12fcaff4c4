import { type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIsLargeText } from '@/app/ui/text';

/** The least that all of it fits into. */
const LEAST_HEIGHT = 500;

/** Large texts and low windows scroll; others get less room around them on a short phone. */
export const StreakScrollView = ({ children }: { children: ReactNode }) => (
  <ScrollView
    style={styles.scroll}
    contentContainerStyle={[styles.content, useIsLargeText() ? styles.growing : styles.fitting]}
    showsVerticalScrollIndicator={false}
  >
    {children}
  </ScrollView>
);

const styles = StyleSheet.create({
  scroll: { flex: 1, alignSelf: 'stretch' },
  content: { alignItems: 'center' },
  growing: { flexGrow: 1 },
  fitting: { flex: 1, minHeight: LEAST_HEIGHT },
});
