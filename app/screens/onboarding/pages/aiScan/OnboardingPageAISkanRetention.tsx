import { StyleSheet, Text } from 'react-native';
import { Images } from '@/app/assets/images';
import { FlowPage, FlowIllustration, Heading, type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';

interface OnboardingPageAISkanRetentionProps extends PageProps {
  /** Continues the sentence that starts with the number in the image. */
  title: string;
  footnote: string;
}

/** Shows how many users stay on track. “Skan” is spelled as in the name of the experiment. */
export function OnboardingPageAISkanRetention({
  title,
  footnote,
}: OnboardingPageAISkanRetentionProps) {
  const colors = useTheme();

  return (
    <FlowPage contentStyle={styles.page}>
      <FlowIllustration image={Images.onboarding.retention} />
      <Heading text={title} style={styles.title} />
      <Text style={[styles.footnote, { color: colors.textSecondary }]}>{footnote}</Text>
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  page: { paddingTop: 0 },
  title: { ...Typography.Title28Bold, textAlign: 'center', marginVertical: 24 },
  footnote: { ...Typography.Footnote13Regular, textAlign: 'center', marginTop: 'auto' },
});
