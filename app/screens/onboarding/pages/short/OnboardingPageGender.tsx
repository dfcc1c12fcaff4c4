/*
 * Asks for the gender with two image cards side by side. The cards are built from a list of names
 * that selects the stored value, the translated title and the picture, and a press writes the
 * value to the onboarding data, which comes back as the new selection. Both titles share one font
 * size computed from the window width.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import { Images } from '@/app/assets/images';
import { OnboardingGender } from '@/app/state/userProperties/onboardingAnswers';
import { FlowPage, PageHeader, type PageProps } from '@/app/ui/pageEngine';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { type OnboardingData } from '../../answers/OnboardingData';
import { ImageAnswerCard, TITLE_CHAR_WIDTH } from './ImageAnswerCard';

/** Margins, paddings and the gap. */
const RESERVED_WIDTH = 128;

export function OnboardingPageGender({
  onboardingData: { gender },
  updateOnboardingData,
}: PageProps<Pick<OnboardingData, 'gender'>>) {
  const { t } = useTranslation();
  const colors = useTheme();
  // `as const` keeps the names as literal types, so that they can index the enum and the images
  // and form a typed translation key.
  const cards = (['female', 'male'] as const).map(name => ({
    value: OnboardingGender[name],
    title: t(`onboarding.pagesUpdated.gender.${name}`),
    image: Images.onboarding[name],
  }));
  // Each card passes the joined titles instead of its own, so that both get the same font size.
  const titles = cards.map(({ title }) => title).join(' ');
  const { width } = useWindowDimensions();
  // Each title gets half of what is left of the window: at a width of 390, (390 - 128) / 2 = 131.
  const autoSize = useAutoSizeStyle({
    availableWidth: (width - RESERVED_WIDTH) / cards.length,
    charWidth: TITLE_CHAR_WIDTH,
  });

  return (
    <FlowPage isLowered contentStyle={styles.page}>
      <PageHeader title={t('shortOnboarding.gender.title')} />
      <View style={styles.cards}>
        {cards.map(({ value, ...card }) => (
          <ImageAnswerCard
            key={value}
            {...card}
            isSelected={gender === value}
            onPress={() => updateOnboardingData({ gender: value })}
            selectedScale={1.1}
            radius={26}
            style={styles.card}
            imageStyle={styles.image}
            titleStyle={autoSize(Typography.Callout16Medium, titles)}
          />
        ))}
      </View>
      <Text style={[styles.description, { color: colors.textSecondary }]}>
        {t('shortOnboarding.gender.description')}
      </Text>
    </FlowPage>
  );
}

/**
 * `start: 0` adds to the card's own `end: 0`, so the image spans the whole width behind the title.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'space-between' },
  cards: { flexDirection: 'row', gap: 16, flexGrow: 1, minHeight: 176, maxHeight: 380 },
  card: { flex: 1, paddingVertical: 20, paddingHorizontal: 20 },
  image: { start: 0 },
  description: { ...Typography.Callout16Regular, textAlign: 'center', marginTop: 20 },
});
