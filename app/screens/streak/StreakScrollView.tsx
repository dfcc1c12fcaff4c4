import { type ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useIsLargeText } from '@/app/ui/text';

/** Minimum height that fits all content. */
const MIN_HEIGHT = 500;

/** Scrolls with large text or in short windows. Otherwise the content shrinks to fit. */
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
  fitting: { flex: 1, minHeight: MIN_HEIGHT },
});
