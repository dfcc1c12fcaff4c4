import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { RichText } from '@/app/ui/text/RichText/RichText';
import { Typography, useTheme } from '@/app/ui/theme';

interface PageHeaderProps {
  preTitle?: string;
  /** May hold words in `<highlight>`. */
  title: string;
  /** May hold words in `<bold>`. */
  description?: string;
  style?: StyleProp<ViewStyle>;
}

/** What a page of a flow asks or tells. */
export function PageHeader({ preTitle, title, description, style }: PageHeaderProps) {
  const colors = useTheme();

  return (
    <View style={[styles.header, style]}>
      {preTitle && <Text style={[styles.text, { color: colors.text }]}>{preTitle}</Text>}
      <RichText
        accessibilityRole="header"
        text={title}
        tags={{ highlight: { color: colors.textHighlight } }}
        style={[styles.title, { color: colors.text }]}
      />
      {description && (
        <RichText
          text={description}
          tags={{ bold: Typography.Callout16Semibold }}
          style={[styles.text, { color: colors.textQuiet }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8, marginBottom: 24 },
  title: { ...Typography.Title24Medium, textAlign: 'center' },
  text: { ...Typography.Callout16Regular, textAlign: 'center' },
});
