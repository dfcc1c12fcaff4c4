import { useNavigation } from '@react-navigation/native';
import { Image } from 'expo-image';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, View } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { PressableScale } from '@/app/ui/buttons';
import { useMouseDragScroll } from '@/app/ui/gestures/useMouseDragScroll';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { HyphenatedText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { getStories, sortStoriesByViews, type Story } from './getStories';

/** The row of cards in the wellness tab. A press opens the story in `StoriesInner`. */
export function Stories() {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const { viewedStoriesIdentifiers: viewed = [] } = useAppSelector(
    Selectors.UserProperties.getState,
  );

  const row = useRef<ScrollView>(null);
  useMouseDragScroll(row);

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
          story={story}
          isActive={!viewed.includes(story.id)}
          onPress={() => open(story)}
        />
      ))}
    </ScrollView>
  );
}

interface StoryItemProps {
  story: Story;
  /** Not viewed yet. */
  isActive: boolean;
  onPress: () => void;
}

function StoryItem({ story, isActive, onPress }: StoryItemProps) {
  const { title, image, cardColor } = story;
  const colors = useTheme();

  return (
    <PressableScale accessibilityLabel={title} withHaptic onPress={onPress} style={styles.card}>
      <View
        style={[
          StyleSheet.absoluteFill,
          { backgroundColor: cardColor },
          !isActive && styles.viewed,
        ]}
      >
        <Image source={image} style={styles.image} />
      </View>
      <HyphenatedText
        availableWidth={styles.card.width - 16}
        maxFontScale={1.4}
        style={[styles.title, { color: colors.text }]}
      >
        {title}
      </HyphenatedText>
    </PressableScale>
  );
}

/** Shows a part of the fourth card, to indicate that the row scrolls. */
const CARD_WIDTH = Math.max((SCREEN_WIDTH - 40) / 3.7, 86);

const IMAGE_HEIGHT = (CARD_WIDTH * 7) / 6;

const styles = StyleSheet.create({
  row: { gap: 8, paddingHorizontal: 16 },
  card: {
    width: CARD_WIDTH,
    minHeight: IMAGE_HEIGHT,
    flexGrow: 1,
    borderRadius: 20,
    overflow: 'hidden',
    justifyContent: 'flex-end',
    padding: 8,
    // Long titles make all cards taller instead of covering the image.
    paddingTop: IMAGE_HEIGHT * 0.63,
  },
  image: { width: '100%', height: IMAGE_HEIGHT },
  viewed: { opacity: 0.32 },
  title: Typography.Caption10Semibold,
});
