import { StyleSheet, Text } from 'react-native';
import { type Scene } from '@/app/ui/animations';
import { FlowPage, FlowIllustration, Heading, type PageProps } from '@/app/ui/pageEngine';
import { RichText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface OnboardingPageWithImageProps extends PageProps {
  image: number | Scene;
  /** Supports the tag `<highlight>`. */
  title: string;
  /** Supports the tag `<bold>`. */
  description: string;
  subDescription?: string;
}

export function OnboardingPageWithImage({
  image,
  title,
  description,
  subDescription,
}: OnboardingPageWithImageProps) {
  const colors = useTheme();

  return (
    <FlowPage contentStyle={styles.page}>
      <FlowIllustration image={image} />
      <Heading
        text={title}
        highlight={{ color: colors.textSuccess }}
        style={styles.title}
        reservedWidth={56}
      />
      <RichText
        text={description}
        tags={{ bold: Typography.Callout16Semibold }}
        style={[styles.description, { color: colors.textSecondary }]}
      />
      {subDescription && (
        <Text style={[styles.description, { color: colors.textSuccess }]}>{subDescription}</Text>
      )}
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  page: { gap: 8, paddingTop: 0 },
  title: { ...Typography.Title28Bold, marginTop: 16 },
  description: { ...Typography.Callout16Regular, textAlign: 'center' },
});
