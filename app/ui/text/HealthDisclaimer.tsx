import { type StyleProp, StyleSheet, Text, type TextStyle } from 'react-native';
import { LinkingUtils } from '@/framework/links/LinkingUtils';
import { settings } from '@/platform/settings';
import { useTheme } from '@/app/ui/theme';

const SOURCES = [
  ['World Health Organization', settings.WHO_DIET_URL],
  ['CDC: Preventing Chronic Disease', settings.CDC_DIET_URL],
] as const;

interface HealthDisclaimerProps {
  /** Subject of the first sentence. */
  appName: string;
  style: StyleProp<TextStyle>;
}

/** In English in every language, since its wording is legally relevant. */
export function HealthDisclaimer({ appName, style }: HealthDisclaimerProps) {
  const colors = useTheme();

  return (
    <Text style={[styles.text, style]}>
      {appName} provides nutrition information but is not intended for diagnosis, treatment, or
      disease prevention. It does not replace professional medical advice. Always consult a
      healthcare professional for health-related decisions. Sources of recommendations:{' '}
      {SOURCES.map(([title, url], index) => (
        <Text key={title}>
          {index > 0 && ', '}
          <Text
            accessibilityRole="link"
            onPress={() => LinkingUtils.openUrl(url)}
            style={[styles.link, { color: colors.textAccent }]}
          >
            {title}
          </Text>
        </Text>
      ))}
    </Text>
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center' },
  link: { textDecorationLine: 'underline' },
});
