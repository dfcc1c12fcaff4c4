import { StyleSheet, Text } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';
import { useTitleCase } from '@/app/ui/text/titleCase';

interface GroupTitleProps {
  title: string;
  /** For developers, who know of it. */
  onPress?: () => void;
}

export function GroupTitle({ title, onPress }: GroupTitleProps) {
  const colors = useTheme();
  const textTransform = useTitleCase();

  return (
    <Text
      accessibilityRole="header"
      suppressHighlighting
      onPress={onPress}
      style={[styles.title, { color: colors.textQuiet, textTransform }]}
    >
      {title}
    </Text>
  );
}

const styles = StyleSheet.create({
  title: {
    ...Typography.Subheadline15Medium,
    marginHorizontal: 12,
    cursor: 'auto',
  },
});
