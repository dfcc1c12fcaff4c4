import { StyleSheet, View } from 'react-native';
import { HyphenatedText, AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface StreakCaptionProps {
  title: string;
  /** What a screen reader says for the title, where a picture tells a part of it. */
  label?: string;
  description: string;
}

/** What the picture above it stands for, with some room below. */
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
