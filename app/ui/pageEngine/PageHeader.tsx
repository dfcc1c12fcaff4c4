import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { RichText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { Heading } from './Heading';

interface PageHeaderProps {
  preTitle?: string;
  /** May contain `<highlight>` tags. */
  title: string;
  /** May contain `<bold>` tags. */
  description?: string;
  style?: StyleProp<ViewStyle>;
}

export function PageHeader({ preTitle, title, description, style }: PageHeaderProps) {
  const colors = useTheme();

  return (
    <View style={[styles.header, style]}>
      {preTitle && <Text style={[styles.text, { color: colors.text }]}>{preTitle}</Text>}
      <Heading
        text={title}
        highlight={{ color: colors.textHighlight }}
        style={Typography.Title24Medium}
      />
      {description && (
        <RichText
          text={description}
          tags={{ bold: Typography.Callout16Semibold }}
          style={[styles.text, { color: colors.textSecondary }]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8, marginBottom: 24 },
  text: { ...Typography.Callout16Regular, textAlign: 'center' },
});
