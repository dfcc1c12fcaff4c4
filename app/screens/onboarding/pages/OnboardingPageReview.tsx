import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FeedbackUtils } from '@/framework/feedback/FeedbackUtils';
import { PBRedux } from '@/framework/redux/PBRedux';
import { Images } from '@/app/assets/images';
import { useAppSelector } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { FlowPage, Heading, type PageProps, useAreAnswersAtBottom } from '@/app/ui/pageEngine';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { Typography, useTheme } from '@/app/ui/theme';
import { LaurelWreath } from './plan/GoalDateBadge';

const { author1, author2, author3, review } = Images.onboarding;

const REVIEWS = [
  ['One', author1],
  ['Two', author2],
  ['Three', author3],
] as const;

interface OnboardingPageReviewProps extends PageProps {
  /** Tracks the page a second time once the user has been asked for a rating. */
  tracksAfterRating?: boolean;
}

/** Asks for a rating once, and shows reviews. */
export function OnboardingPageReview({
  pageKey,
  analyticEvents,
  tracksAfterRating = false,
}: OnboardingPageReviewProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const areAnswersAtBottom = useAreAnswersAtBottom();
  const { feedbackHasBeenSent } = useAppSelector(PBRedux.Selectors.Feedback.getState);

  const requestReview = useEffectEvent(() => {
    if (!feedbackHasBeenSent && FeedbackUtils.hasReviewDialog) FeedbackUtils.openReviewRate();
  });
  useEffect(() => requestReview(), []);

  const [wasAskedBefore] = useState(feedbackHasBeenSent);
  const trackShownAgain = useEffectEvent(() => analyticEvents.shown(pageKey));
  const hasJustBeenAsked = tracksAfterRating && feedbackHasBeenSent && !wasAskedBefore;
  useEffect(() => {
    if (hasJustBeenAsked) trackShownAgain();
  }, [hasJustBeenAsked]);

  return (
    <FlowPage isLowered={areAnswersAtBottom} contentStyle={styles.page}>
      <Heading text={t('onboarding.pagesUpdated.review.title')} style={styles.title} />
      <LaurelWreath>
        <Text style={[styles.caps, { color: colors.textSecondary }]}>
          {t('onboarding.pagesUpdated.review.appRatingBadge.title')}
        </Text>
        <View style={styles.rating}>
          <Text style={[styles.title, { color: colors.text }]}>4,8</Text>
          <Icons.Stars />
        </View>
        <Text style={[styles.caps, { color: colors.text }]}>
          {t('onboarding.pagesUpdated.review.appRatingBadge.description')}
        </Text>
      </LaurelWreath>
      <RndFastImage source={review} contentFit="contain" style={styles.image} />
      <Heading text={t('onboarding.pagesUpdated.review.subtitle')} style={styles.subtitle} />
      <Text style={[styles.text, styles.centered, { color: colors.textSecondary }]}>
        {t('onboarding.pagesUpdated.review.description')}
      </Text>
      {REVIEWS.map(([number, photo]) => (
        <View key={number} style={[styles.card, { backgroundColor: colors.card }]}>
          <View style={styles.author}>
            <RndFastImage source={photo} style={styles.photo} />
            <Text style={[styles.name, { color: colors.text }]}>
              {t(`onboarding.pagesUpdated.review.author${number}`)}
            </Text>
            <Icons.SmallStars />
          </View>
          <Text style={[styles.text, { color: colors.textSecondary }]}>
            {t(`onboarding.pagesUpdated.review.text${number}`)}
          </Text>
        </View>
      ))}
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: 16 },
  title: { ...Typography.Title28Bold, textAlign: 'center' },
  caps: { ...Typography.Caption11CapsSemibold, textAlign: 'center' },
  rating: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  image: { alignSelf: 'stretch', aspectRatio: 1.6, maxHeight: 240 },
  subtitle: { ...Typography.Title20Semibold, textAlign: 'center', marginBottom: -8 },
  text: Typography.Footnote13Regular,
  centered: { textAlign: 'center' },
  card: { alignSelf: 'stretch', gap: 8, padding: 16, borderRadius: 20 },
  author: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  photo: { width: 32, height: 32, borderRadius: 16 },
  name: { ...Typography.Subheadline15Medium, flex: 1 },
});
