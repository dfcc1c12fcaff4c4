import { StyleSheet, View } from 'react-native';
import { HyphenatedText, AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface StreakCaptionProps {
  title: string;
  /** Screen reader label of the title, if the image above is part of the sentence. */
  label?: string;
  description: string;
}

export function StreakCaption({ title, label, description }: StreakCaptionProps) {
  const colors = useTheme();

  return (
    <>
      <HyphenatedText
        accessibilityRole="header"
        accessibilityLabel={label}
        maxFontScale={1.4}
        style={[styles.title, { color: colors.text }]}
      >
        {title}
      </HyphenatedText>
      <AutoSizeText style={[styles.description, { color: colors.textSecondary }]}>
        {description}
      </AutoSizeText>
      <View style={styles.spacer} />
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
  // Shrinks first on short screens.
  spacer: { flexShrink: 1, height: 48 },
});
