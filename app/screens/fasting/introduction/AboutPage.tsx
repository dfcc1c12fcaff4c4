import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Images } from '@/app/assets/images';
import { FlowPage, PageHeader } from '@/app/ui/pageEngine';
import { HyphenatedText, RichText, AutoSizeText, useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

export function AboutPage() {
  const { t } = useTranslation();
  const colors = useTheme();
  const isLargeText = useIsLargeText();
  // The eating column takes a third of the width without margins and gaps.
  const eatingColumnWidth = (useWindowDimensions().width - 50) / 3;

  return (
    <FlowPage>
      <PageHeader
        title={t('fasting.onboarding.pages.about.title')}
        description={t('fasting.onboarding.pages.about.description')}
      />
      <View style={styles.periods}>
        <View style={styles.fasting}>
          <View style={[styles.box, { backgroundColor: colors.brand }]}>
            <View style={styles.sleep}>
              <Text style={styles.emoji}>😴</Text>
              <AutoSizeText maxFontScale={1.4} style={[styles.sleepText, { color: colors.text }]}>
                {`${t('fasting.onboarding.pages.about.include')}\n${t('fasting.onboarding.pages.about.sleepTime')}`}
              </AutoSizeText>
            </View>
            {!isLargeText && <Text style={styles.emoji}>🔥</Text>}
          </View>
          <HyphenatedText
            availableWidth={2 * eatingColumnWidth}
            maxFontScale={1.4}
            style={[styles.heading, { color: colors.textHighlight }]}
          >
            {t('fasting.onboarding.pages.about.fastingPeriod')}
          </HyphenatedText>
          <AutoSizeText maxFontScale={1.4} style={[styles.text, { color: colors.textSecondary }]}>
            {t('fasting.onboarding.pages.about.avoidConsuming')}
          </AutoSizeText>
        </View>
        <View style={[styles.divider, { backgroundColor: colors.fill }]} />
        <View style={styles.eating}>
          <View style={[styles.box, styles.food, { backgroundColor: colors.success }]}>
            <Text style={styles.emoji}>🍔</Text>
          </View>
          <HyphenatedText
            availableWidth={eatingColumnWidth}
            maxFontScale={1.4}
            style={[styles.heading, { color: colors.textSuccess }]}
          >
            {t('fasting.onboarding.pages.about.eatingPeriod')}
          </HyphenatedText>
          <HyphenatedText
            availableWidth={eatingColumnWidth}
            maxFontScale={1.4}
            style={[styles.text, { color: colors.textSecondary }]}
          >
            {t('fasting.onboarding.pages.about.enjoyMeals')}
          </HyphenatedText>
        </View>
      </View>
      <View style={styles.experts}>
        <Text style={[styles.offer, { color: colors.text }]}>
          {t('fasting.onboarding.pages.about.weOffer')}
        </Text>
        <Image source={Images.onboarding.experts} contentFit="contain" style={styles.image} />
        <RichText
          text={t('fasting.onboarding.pages.about.supportedBy')}
          tags={{ bold: styles.count }}
          style={[styles.support, { color: colors.textSecondary }]}
        />
      </View>
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  periods: { flexDirection: 'row', gap: 8 },
  fasting: { flexGrow: 2, flexBasis: 0, gap: 4 },
  eating: { flexGrow: 1.1, flexBasis: 0, gap: 4 },
  divider: { width: 1 },
  box: {
    height: 80,
    borderRadius: 20,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    padding: 8,
    marginBottom: 8,
  },
  food: { justifyContent: 'center' },
  sleep: {
    flexShrink: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    borderRadius: 14,
    paddingHorizontal: 10,
    backgroundColor: 'rgba(255, 255, 255, 0.24)',
  },
  sleepText: { ...Typography.Footnote13Semibold, flexShrink: 1 },
  emoji: { fontSize: 28 },
  heading: Typography.Body17Semibold,
  text: Typography.Footnote13Regular,
  experts: { marginTop: 'auto', paddingTop: 32, alignItems: 'center', gap: 12 },
  offer: { ...Typography.Callout16Medium, textAlign: 'center' },
  image: { width: '100%', height: 72 },
  support: { ...Typography.Footnote13Regular, textAlign: 'center' },
  count: { ...Typography.Footnote13CapsSemibold, textTransform: 'uppercase' },
});
