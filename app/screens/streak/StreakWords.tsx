import { StyleSheet, View } from 'react-native';
import { LongText, SizedText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface StreakWordsProps {
  title: string;
  /** What a screen reader says for the title, where a picture tells a part of it. */
  label?: string;
  description: string;
}

/** What the picture above it stands for, with some room below. */
export function StreakWords({ title, label, description }: StreakWordsProps) {
  const colors = useTheme();

  return (
    <>
      <LongText
        accessibilityRole="header"
        accessibilityLabel={label}
        largest={1.4}
        style={[styles.title, { color: colors.text }]}
      >
        {title}
      </LongText>
      <SizedText style={[styles.description, { color: colors.textQuiet }]}>{description}</SizedText>
      <View style={styles.spare} />
    </>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.LargeTitle34Bold, textAlign: 'center', marginHorizontal: 16 },
  description: {
    ...Typography.Title20Semibold,
    textAlign: 'center',
    marginTop: 8,
    marginHorizontal: 16,
  },
  // What a short phone has too little of.
  spare: { flexShrink: 1, height: 48 },
});
