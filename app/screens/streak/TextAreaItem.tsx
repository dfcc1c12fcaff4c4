import { StyleSheet, Text, View } from 'react-native';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface TextAreaItemProps {
  title: string;
  description: string[];
}

/** A heading with a paragraph or, for several texts, a bulleted list. */
export function TextAreaItem({ title, description }: TextAreaItemProps) {
  const colors = useTheme();
  const isList = description.length > 1;

  return (
    <View style={styles.item}>
      <AutoSizeText accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
        {title}
      </AutoSizeText>
      {description.map(text => (
        <View key={text} style={styles.row}>
          {isList && <View style={[styles.bullet, { backgroundColor: colors.brand }]} />}
          <Text style={[styles.text, { color: colors.text }]}>{text}</Text>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  item: { gap: 12, marginBottom: 40 },
  title: { ...Typography.Title22Bold, marginBottom: 4 },
  row: { flexDirection: 'row', gap: 4 },
  // Rotated, its diagonal is 12 points wide.
  bullet: {
    width: 8.49,
    height: 8.49,
    margin: 7,
    borderRadius: 2,
    transform: [{ rotate: '45deg' }],
  },
  text: { ...Typography.Body17Regular, flex: 1 },
});
