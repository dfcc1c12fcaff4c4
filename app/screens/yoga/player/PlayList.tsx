import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  SlideInDown,
  SlideOutDown,
  useAnimatedReaction,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { scheduleOnRN } from 'react-native-worklets';
import { IconButton } from '@/app/ui/buttons';
import { useMouseDragScroll } from '@/app/ui/gestures/useMouseDragScroll';
import { Icons } from '@/app/ui/icons';
import { leftToRight, Typography, useTheme } from '@/app/ui/theme';
import { type VideoTimecode } from '../yogaCourses';
import { PlayListItem, SELECTED_ITEM_WIDTH, UNSELECTED_ITEM_WIDTH } from './PlayListItem';
import { getPlayingIndex } from './timing';

const PLAY_LIST_HEIGHT = 220;
const GAP = 16;
const EASING = Easing.inOut(Easing.quad);

interface PlayListProps {
  title: string;
  items: readonly VideoTimecode[];
  videoSecondsPlayed: SharedValue<number>;
  onSelect: (item: VideoTimecode) => void;
  onClose: () => void;
}

/** The segments of the video in a horizontal list that follows playback. */
export function PlayList({ title, items, videoSecondsPlayed, onSelect, onClose }: PlayListProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const list = useRef<ScrollView>(null);
  useMouseDragScroll(list);
  const [playingIndex, setPlayingIndex] = useState(() =>
    getPlayingIndex(items, videoSecondsPlayed.get()),
  );
  const inset = width > height ? 56 : 16;

  useAnimatedReaction(
    () => getPlayingIndex(items, videoSecondsPlayed.get()),
    (index, previous) => {
      if (index !== previous) scheduleOnRN(setPlayingIndex, index);
    },
  );
  function scrollToPlaying() {
    if (playingIndex < 0) return;
    const centeredOffset = (width - SELECTED_ITEM_WIDTH - 48) / 2;
    const x = Math.max(0, (UNSELECTED_ITEM_WIDTH + GAP) * playingIndex - centeredOffset);
    list.current?.scrollTo({ x, animated: true });
  }
  const followPlayback = useEffectEvent(scrollToPlaying);
  useEffect(() => followPlayback(), [playingIndex, width]);

  return (
    <Animated.View
      entering={SlideInDown.duration(300).easing(EASING)}
      exiting={SlideOutDown.duration(300).easing(EASING)}
      style={[styles.container, { bottom }]}
    >
      <View style={[styles.header, { paddingHorizontal: inset }]}>
        <IconButton
          Icon={Icons.px24.ArrowDown}
          accessibilityLabel={t('accessibility.closeButtonLabel')}
          fillColor={colors.onDark}
          onPress={onClose}
        />
        <Text numberOfLines={1} style={[styles.title, { color: colors.onDark }]}>
          {title}
        </Text>
      </View>
      <ScrollView
        ref={list}
        horizontal
        showsHorizontalScrollIndicator={false}
        onContentSizeChange={scrollToPlaying}
        // Left to right in all languages, like the seek bar.
        style={[styles.list, leftToRight]}
        contentContainerStyle={[styles.cards, { paddingHorizontal: inset }]}
      >
        {items.map((item, index) => (
          <PlayListItem
            key={item.title}
            item={item}
            selected={index === playingIndex}
            videoSecondsPlayed={videoSecondsPlayed}
            onPress={onSelect}
          />
        ))}
      </ScrollView>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', left: 0, right: 0, height: PLAY_LIST_HEIGHT },
  header: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...Typography.Subheadline15Semibold, flex: 1 },
  list: { flex: 1 },
  cards: { alignItems: 'flex-end', gap: GAP, paddingBottom: 16 },
});
