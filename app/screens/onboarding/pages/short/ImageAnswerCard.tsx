/*
 * Draws a pressable card with a title and an image, and marks the selected one. The parent owns
 * the selection: a press just calls `onPress`, and the changed `isSelected` prop then drives two
 * animated styles, the border colour and the image scale. The image, title and border are rendered
 * in that order, so the outline lies on top of the picture.
 */
import {
  Pressable,
  type StyleProp,
  StyleSheet,
  Text,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { Typography, useTheme } from '@/app/ui/theme';

/** For `useAutoSizeStyle`, in ems. Short titles can consist of wide letters only (“Homme”). */
export const TITLE_CHAR_WIDTH = 0.76;

/**
 * Shared by both animated styles, so that the border and the image change in step.
 */
const SELECTION_ANIMATION = { duration: 300, easing: Easing.inOut(Easing.ease) };

interface ImageAnswerCardProps {
  title: string;
  image: number;
  isSelected: boolean;
  onPress: () => void;
  /**
   * The default of 1 leaves the image at its size when selected.
   */
  selectedScale?: number;
  /**
   * Applied to the card and to the border overlay, so that the outline follows the clipped
   * corners.
   */
  radius: number;
  style?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
}

export function ImageAnswerCard({
  title,
  image,
  isSelected,
  onPress,
  selectedScale = 1,
  radius,
  style,
  imageStyle,
  titleStyle,
}: ImageAnswerCardProps) {
  const colors = useTheme();
  // The border is present in both states and fades between two colours, so nothing is mounted or
  // moved on selection.
  const borderStyle = useAnimatedStyle(() => ({
    borderColor: withTiming(isSelected ? colors.dark : colors.background, SELECTION_ANIMATION),
  }));
  // Scales the image wrapper alone. The card's `overflow: 'hidden'` cuts off what grows past its
  // edges.
  const scaleStyle = useAnimatedStyle(() => ({
    transform: [{ scale: withTiming(isSelected ? selectedScale : 1, SELECTION_ANIMATION) }],
  }));

  return (
    <Pressable
      accessibilityRole="button"
      accessibilityLabel={title}
      accessibilityState={{ selected: isSelected }}
      aria-pressed={isSelected}
      onPress={onPress}
      style={[styles.card, { backgroundColor: colors.card, borderRadius: radius }, style]}
    >
      <Animated.View style={[styles.image, imageStyle, scaleStyle]}>
        <RndFastImage source={image} contentFit="cover" style={StyleSheet.absoluteFill} />
      </Animated.View>
      <Text style={[styles.title, { color: colors.text }, titleStyle]}>{title}</Text>
      <Animated.View
        pointerEvents="none"
        style={[styles.border, { borderRadius: radius }, borderStyle]}
      />
    </Pressable>
  );
}

const styles = StyleSheet.create({
  card: { overflow: 'hidden' },
  image: { position: 'absolute', top: 0, bottom: 0, end: 0 },
  title: Typography.Callout16Medium,
  border: { ...StyleSheet.absoluteFill, borderWidth: 2 },
});
