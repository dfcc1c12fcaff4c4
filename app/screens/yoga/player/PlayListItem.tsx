import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, Text, View } from 'react-native';
import Animated, {
  Easing,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { FadeInOut } from '@/app/ui/transitions/FadeInOut';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { type VideoTimecode } from '../yogaCourses';
import { getSegmentProgress, getTimeDiffString, VIDEO_PROGRESS_UPDATE_INTERVAL } from './timing';

export const UNSELECTED_ITEM_WIDTH = 170;
export const SELECTED_ITEM_WIDTH = 204;

/** Background of the thumbnails, which are transparent. */
const THUMBNAIL_GRADIENT = ['#F4F0FF', '#DCD3FA'] as const;
const PROGRESS_ANIMATION = { duration: VIDEO_PROGRESS_UPDATE_INTERVAL, easing: Easing.linear };
const SIZE_ANIMATION = { duration: 175, easing: Easing.inOut(Easing.quad) };
/** Smaller values aren't animated: after a restart, the bar would move backwards. */
const MIN_ANIMATED_PROGRESS = 0.03;

interface PlayListItemProps {
  item: VideoTimecode;
  selected: boolean;
  videoSecondsPlayed: SharedValue<number>;
  onPress: (item: VideoTimecode) => void;
}

/** A segment of the video. It is larger and shows its progress while it is playing. */
export function PlayListItem({ item, selected, videoSecondsPlayed, onPress }: PlayListItemProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const title = t(item.title);
  const duration = getTimeDiffString(item.startInSeconds, item.endInSeconds);
  const sizeStyle = useAnimatedStyle(() => ({
    width: withTiming(selected ? SELECTED_ITEM_WIDTH : UNSELECTED_ITEM_WIDTH, SIZE_ANIMATION),
    height: withTiming(selected ? 112 : 96, SIZE_ANIMATION),
    marginHorizontal: withTiming(selected ? 4 : 0, SIZE_ANIMATION),
    marginBottom: withTiming(selected ? 12 : 8, SIZE_ANIMATION),
  }));
  const ringStyle = useAnimatedStyle(() => ({
    opacity: withTiming(selected ? 1 : 0, SIZE_ANIMATION),
  }));

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={joinLabel(title, duration)}
      aria-current={selected}
      onPress={() => onPress(item)}
    >
      <Animated.View style={sizeStyle}>
        <Animated.View style={[styles.ring, { borderColor: colors.brand }, ringStyle]} />
        <LinearGradient colors={THUMBNAIL_GRADIENT} style={styles.image}>
          <RndFastImage source={item.image} contentFit="contain" style={StyleSheet.absoluteFill} />
        </LinearGradient>
        <FadeInOut
          isVisible={!selected}
          style={[styles.duration, { backgroundColor: colors.backdrop }]}
        >
          <Text style={[styles.durationText, { color: colors.onDark }]}>{duration}</Text>
        </FadeInOut>
        <FadeInOut isVisible={selected} style={styles.progress}>
          <RoundedProgressBar item={item} videoSecondsPlayed={videoSecondsPlayed} />
        </FadeInOut>
      </Animated.View>
      <View style={styles.titleContainer}>
        <Text numberOfLines={2} style={[styles.title, { color: colors.onDark }]}>
          {title}
        </Text>
      </View>
    </Pressable>
  );
}

type RoundedProgressBarProps = Pick<PlayListItemProps, 'item' | 'videoSecondsPlayed'>;

function RoundedProgressBar({ item, videoSecondsPlayed }: RoundedProgressBarProps) {
  const colors = useTheme();
  const progress = useDerivedValue(() => {
    const newProgress = getSegmentProgress(item, videoSecondsPlayed.get());
    return newProgress < MIN_ANIMATED_PROGRESS
      ? newProgress
      : withTiming(newProgress, PROGRESS_ANIMATION);
  });
  const fillStyle = useAnimatedStyle(() => ({ width: `${100 * progress.get()}%` }));

  return (
    <View style={[styles.track, { backgroundColor: withAlpha(colors.backdrop, 0.32) }]}>
      <Animated.View style={[styles.fill, { backgroundColor: colors.onDark }, fillStyle]} />
    </View>
  );
}

const styles = StyleSheet.create({
  ring: {
    position: 'absolute',
    top: -4,
    bottom: -4,
    left: -4,
    right: -4,
    borderWidth: 2,
    borderRadius: 16,
  },
  image: { flex: 1, borderRadius: 12, overflow: 'hidden' },
  duration: {
    position: 'absolute',
    left: 12,
    bottom: 12,
    width: 42,
    paddingVertical: 3,
    borderRadius: 999,
  },
  durationText: { ...Typography.Caption12Medium, textAlign: 'center' },
  progress: { position: 'absolute', left: 12, right: 12, bottom: 12 },
  track: { height: 4, borderRadius: 2, overflow: 'hidden' },
  fill: { height: '100%', borderRadius: 2 },
  titleContainer: { width: UNSELECTED_ITEM_WIDTH, height: 36 },
  title: Typography.Rounded13Medium,
});
