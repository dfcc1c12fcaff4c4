import { Pressable, type StyleProp, Text, View, type ViewStyle } from 'react-native';
import { AutoSizeText } from '@/app/ui/text';
import { useStoryFit, useStoryItemStyles } from './StoryItem.styles';
import { type StoriesGroup, type StorySlide } from './types';

interface StoryItemProps {
  storiesGroup: StoriesGroup;
  story: StorySlide;
  style?: StyleProp<ViewStyle>;
}

/** Text and button of a story. The player handles all touches outside of the button. */
export function StoryItem({ storiesGroup, story, style }: StoryItemProps) {
  const { title, descriptions = [], button } = story;
  const { textScale, handleLayout } = useStoryFit(story);
  const styles = useStoryItemStyles(storiesGroup, story, textScale);

  return (
    <View pointerEvents="box-none" style={[styles.layer, style]}>
      <View pointerEvents="none" style={styles.imageSpacer} />
      <View pointerEvents="none" onLayout={handleLayout}>
        {title && (
          <AutoSizeText accessibilityRole="header" charWidth={0.62} style={styles.title}>
            {title}
          </AutoSizeText>
        )}
        {descriptions.map((description, index) => (
          <Text key={`description-${index}`} style={styles.description}>
            {description}
          </Text>
        ))}
      </View>
      {button && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={button.text ?? title}
          onPress={button.onPress}
          style={({ pressed }) => [styles.button, pressed && styles.pressed]}
        >
          {button.leftIcon?.()}
          {button.text && <Text style={styles.buttonText}>{button.text}</Text>}
          {button.rightIcon?.()}
        </Pressable>
      )}
      <View pointerEvents="none" style={styles.bottomSpacer} />
    </View>
  );
}
