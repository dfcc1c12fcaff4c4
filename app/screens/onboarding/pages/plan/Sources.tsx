import { StyleSheet, Text } from 'react-native';
import { LinkingUtils } from '@/framework/links/LinkingUtils';
import { settings } from '@/platform/settings';
import { Typography, useTheme } from '@/app/ui/theme';

const SOURCES = [
  ['World Health Organization', settings.WHO_DIET_URL],
  ['CDC: Preventing Chronic Disease', settings.CDC_DIET_URL],
] as const;

/** Stands in English in every language: its words have legal weight. */
export function Sources() {
  const { C12, C30 } = useTheme();

  return (
    <Text style={[styles.text, { color: C30 }]}>
      Dovu provides nutrition information but is not intended for diagnosis, treatment, or disease
      prevention. It does not replace professional medical advice. Always consult a healthcare
      professional for health-related decisions. Sources of recommendations:{' '}
      {SOURCES.map(([title, url], index) => (
        <Text key={title}>
          {index > 0 && ', '}
          <Text
            accessibilityRole="link"
            onPress={() => LinkingUtils.openUrl(url)}
            style={[styles.link, { color: C12 }]}
          >
            {title}
          </Text>
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { ...Typography.Caption11Regular, textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
