import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { intro } from '@/app/ui/animations';
import { FlowIllustration, Heading, type PageProps } from '@/app/ui/pageEngine';
import { RichText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { IntroLayout } from './IntroLayout';

export function OnboardingPageIntro({ title }: PageProps & { title: string }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const [openedAt] = useState(Date.now);

  return (
    <IntroLayout>
      <FlowIllustration
        image={intro}
        onLoad={() => AnalyticsEvents.Onboarding.lottieAnimationLoaded(Date.now() - openedAt)}
      />
      <Heading text={title} style={styles.title} />
      <RichText
        text={t('onboarding.pagesUpdated.intro.description')}
        tags={{ bold: Typography.Callout16Semibold }}
        style={[styles.text, { color: colors.textSecondary }]}
      />
      <Text style={[styles.text, { color: colors.textSuccess }]}>
        {t('onboarding.pagesUpdated.intro.subDescription')}
      </Text>
    </IntroLayout>
  );
}

const styles = StyleSheet.create({
  title: { ...Typography.Title28Bold, textAlign: 'center', marginTop: 16 },
  text: { ...Typography.Callout16Regular, textAlign: 'center' },
});
