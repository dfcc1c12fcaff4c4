import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { Press } from '@/app/ui/buttons';
import { useMousePaging } from '@/app/ui/gestures/useMousePaging';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { LongText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { getStories, sortStoriesByViews, type Story } from './getStories';

/** Short lessons, the new ones first. */
export function Stories() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { viewedStoriesIdentifiers: viewed = [] } = useAppSelector(
    Selectors.UserProperties.getState,
  );

  const row = useRef<ScrollView>(null);
  useMousePaging(row, false);

  function open({ id }: Story) {
    AnalyticsEvents.Wellness.Stories.shown(id);
    navigation.navigate(NavigatorScreens.StoriesInner, { storyId: id });
  }

  return (
    <ScrollView
      ref={row}
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={styles.row}
    >
      {sortStoriesByViews(getStories(t), viewed).map(story => (
        <StoryItem
          key={story.id}
          title={story.title}
          image={story.image}
          isActive={!viewed.includes(story.id)}
          onPress={() => open(story)}
        />
      ))}
    </ScrollView>
  );
}

interface StoryItemProps {
  title: string;
  image: number;
  /** Hasn't been seen yet. */
  isActive: boolean;
  onPress: () => void;
}

function StoryItem({ title, image, isActive, onPress }: StoryItemProps) {
  const colors = useTheme();

  return (
    <Press accessibilityLabel={title} withHaptic onPress={onPress} style={styles.card}>
      <Image source={image} style={[StyleSheet.absoluteFill, !isActive && styles.viewed]} />
      <LongText
        room={styles.card.width - 16}
        largest={1.4}
        style={[styles.title, { color: colors.text }]}
      >
        {title}
      </LongText>
    </Press>
  );
}

/** The fourth one is half in sight, and says that there are more; on narrow phones a part of it. */
const CARD_WIDTH = Math.max((SCREEN_WIDTH - 40) / 3.7, 86);

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16 },
  card: {
    width: CARD_WIDTH,
    // Large text makes all of them taller.
    minHeight: (CARD_WIDTH * 7) / 6,
    flexGrow: 1,
    borderRadius: 20,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    padding: 8,
  },
  viewed: { opacity: 0.32 },
  title: Typography.Caption10Semibold,
});
