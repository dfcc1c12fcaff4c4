import { StyleSheet } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { HyphenatedText } from '@/app/ui/text';
import { useTitleCase } from '@/app/ui/text/titleCase';

interface GroupTitleProps {
  title: string;
  /** Part of the hidden tap sequence that enables developer mode. */
  onPress?: () => void;
}

export function GroupTitle({ title, onPress }: GroupTitleProps) {
  const colors = useTheme();
  const textTransform = useTitleCase();

  return (
    <HyphenatedText
      accessibilityRole="header"
      suppressHighlighting
      onPress={onPress}
      style={[styles.title, { color: colors.textSecondary, textTransform }]}
    >
      {title}
    </HyphenatedText>
  );
}

const styles = StyleSheet.create({
  title: {
    ...Typography.Subheadline15Medium,
    marginHorizontal: 12,
    cursor: 'auto',
  },
});
