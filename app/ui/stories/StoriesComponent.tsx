import { StatusBar } from 'expo-status-bar';
import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/app/ui/buttons';
import { PBIcons } from '@/app/ui/icons/PBIcons';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import {
  AnimatedRerender,
  AnimatedRendererAnimations,
} from '@/app/ui/transitions/AnimatedRerender';
import { useAdjustableProps } from '@/app/ui/gestures/useAdjustableProps';
import { useAnnounceOnChange } from '@/app/ui/text/useAnnounceOnChange';
import { PauseButton } from './PauseButton';
import { useStoriesStyles } from './StoriesComponent.styles';
import { StoriesProgressBar } from './StoriesProgressBar';
import { StoryItem } from './StoryItem';
import { getStoryColors, type StoriesGroup } from './types';
import { useStoriesPlayback } from './useStoriesPlayback';

interface StoriesComponentProps {
  /** To play another group, change the player's `key`. */
  storiesGroup: StoriesGroup;
  onCloseButtonPress: () => void;
  /** Called after the last story. */
  onComplete?: () => void;
  /** Called when the player unmounts. */
  onClose?: () => void;
  onChangeStoryIndex?: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Full-screen stories that advance every 15 seconds. */
export function StoriesComponent({
  storiesGroup,
  onCloseButtonPress,
  onComplete = onCloseButtonPress,
  onClose,
  onChangeStoryIndex,
  style,
}: StoriesComponentProps) {
  const { t } = useTranslation();
  const { stories, buttonBackgroundColor } = storiesGroup;
  const { index, progress, getTouchProps, step, isPaused, togglePause } = useStoriesPlayback({
    count: stories.length,
    onComplete,
    onChangeStoryIndex,
  });
  const adjustableProps = useAdjustableProps(step);
  const story = stories[index] ?? {};
  useAnnounceOnChange(index, story.title ?? story.descriptions?.[0] ?? '');
  const { statusBar, background } = getStoryColors(storiesGroup, story);
  const styles = useStoriesStyles(background, buttonBackgroundColor);

  const reportClose = useEffectEvent(() => onClose?.());
  useEffect(() => () => reportClose(), []);

  return (
    <View style={[styles.player, style]}>
      <StatusBar style={statusBar} />
      <AnimatedRerender
        keyExtractor="story-background"
        animation={AnimatedRendererAnimations.opacity}
        data={stories}
        selectedIndex={index}
        style={styles.layer}
        renderItem={({ image }) =>
          image ? (
            <RndFastImage
              source={typeof image === 'string' ? { uri: image } : image}
              style={styles.image}
            />
          ) : (
            <View style={styles.plain} />
          )
        }
      />
      <View {...getTouchProps('back')} style={[styles.half, styles.start]} />
      <View {...getTouchProps('forward')} style={[styles.half, styles.end]} />
      <AnimatedRerender
        keyExtractor="story-content"
        data={stories}
        selectedIndex={index}
        style={styles.layer}
        renderItem={shown => <StoryItem storiesGroup={storiesGroup} story={shown} />}
      />
      <View
        accessible
        tabIndex={0}
        accessibilityRole="adjustable"
        accessibilityLabel={stories[0]?.title}
        aria-valuemin={1}
        aria-valuemax={stories.length}
        aria-valuenow={index + 1}
        aria-valuetext={`${index + 1}/${stories.length}`}
        {...adjustableProps}
      >
        <StoriesProgressBar
          currentProgress={progress}
          currentIndex={index}
          storiesCount={stories.length}
          timeBetweenProgressUpdates={0}
        />
      </View>
      <PauseButton isPaused={isPaused} onPress={togglePause} />
      <IconButton
        Icon={PBIcons.CloseRounded}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        fillColor="#FFFFFF"
        onPress={onCloseButtonPress}
        style={styles.close}
      />
    </View>
  );
}
