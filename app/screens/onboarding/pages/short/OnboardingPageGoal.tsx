/*
 * Asks for the goal with a column of image cards, one for each item the caller supplies. The
 * stored `achieve` value decides which card is selected, and a press overwrites it. The text size
 * is computed once from all titles, so the cards look alike.
 */
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { type UsageTarget } from '@/app/state/userProperties/enums';
import { FlowPage, PageHeader, type PageProps } from '@/app/ui/pageEngine';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography } from '@/app/ui/theme';
import { type OnboardingData } from '../../answers/OnboardingData';
import { ImageAnswerCard, TITLE_CHAR_WIDTH } from './ImageAnswerCard';

interface OnboardingPageGoalProps extends PageProps<Pick<OnboardingData, 'achieve'>> {
  /**
   * Values also serve as React keys, so they must be unique within the list.
   */
  items: { value: UsageTarget; title: string; image: number }[];
}

export function OnboardingPageGoal({
  items,
  onboardingData: { achieve },
  updateOnboardingData,
}: OnboardingPageGoalProps) {
  const { t } = useTranslation();
  const allTitles = items.map(({ title }) => title).join(' ');
  // `RESERVED_WIDTH` is declared below the component. This works because the component first runs
  // after the module has been evaluated.
  const titleStyle = useAutoSizeStyle({
    reservedWidth: RESERVED_WIDTH,
    charWidth: TITLE_CHAR_WIDTH,
  })(Typography.Callout16Medium, allTitles);

  return (
    <FlowPage isLowered contentStyle={styles.page}>
      <PageHeader title={t('onboarding.pagesUpdated.goal.title')} />
      <View style={styles.cards}>
        {items.map(({ value, ...card }) => (
          <ImageAnswerCard
            key={value}
            {...card}
            isSelected={achieve === value}
            onPress={() => updateOnboardingData({ achieve: value })}
            radius={20}
            titleStyle={titleStyle}
            style={styles.card}
            imageStyle={styles.image}
          />
        ))}
      </View>
    </FlowPage>
  );
}

/**
 * End padding that keeps the title off the picture: the image is 124 wide, which leaves a gap of
 * 8.
 */
const IMAGE_AREA_WIDTH = 132;
/** Page margins, padding and image. */
const RESERVED_WIDTH = 32 + 16 + IMAGE_AREA_WIDTH;

/**
 * The list stops growing at 336, which is three cards of 104 and two gaps of 12.
 */
const styles = StyleSheet.create({
  page: { justifyContent: 'space-between' },
  cards: { gap: 12, flexGrow: 1, maxHeight: 3 * 104 + 2 * 12 },
  card: { flexGrow: 1, minHeight: 84, padding: 16, paddingEnd: IMAGE_AREA_WIDTH },
  image: { width: 124 },
});
