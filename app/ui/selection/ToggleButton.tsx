import {
  Pressable,
  type StyleProp,
  Text,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { ScalablePress } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { RichText, useAutoSizeStyle, stripTags } from '@/app/ui/text';
import { useTheme } from '@/app/ui/theme';
import { useLanguageProps } from '@/app/ui/text/useLanguageProps';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { useToggleButtonStyles } from './ToggleButton.styles';
import { type SelectionItemProps } from './types';
import { type ColorPair, useToggleAnimation } from './useToggleAnimation';

interface ToggleButtonData {
  /** May contain `<bold>`, and `<light>` for words that keep their colour when selected. */
  title: string;
  description?: string;
  /** Aligns the title with the start instead of the centre. Can be empty. */
  emoji?: string;
  /** Short text at the end. */
  label?: string;
  withCheckmark?: boolean;
  accessibilityHint?: string;
  /** Language of the title if it differs from the app's, such as `pt-BR`. */
  language?: string;
}

interface ToggleButtonProps<Item> extends Partial<SelectionItemProps<Item, ToggleButtonData>> {
  data: ToggleButtonData;
  item: Item;
  onPress: (item: Item) => void;
  backgroundColor?: ColorPair;
  animateBackgroundColor?: boolean;
  animateTextColor?: boolean;
  borderColor?: ColorPair;
  emojiStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** Horizontal margins and padding, which reduce the title's width. */
const PADDING = 64;
const EMOJI_WIDTH = 60;
const CHECKMARK_WIDTH = 30;

/** Large selectable button, usually an item of a selection. */
export function ToggleButton<Item>({
  data: { title, description, emoji, label, withCheckmark = false, accessibilityHint, language },
  item,
  onPress,
  selected = false,
  disabled = false,
  backgroundColor,
  animateBackgroundColor = true,
  animateTextColor = true,
  borderColor,
  emojiStyle,
  style,
}: ToggleButtonProps<Item>) {
  const colors = useTheme();
  const joinLabel = useJoinLabel();
  const getLanguageProps = useLanguageProps();
  const styles = useToggleButtonStyles({ hasEmoji: emoji !== undefined });
  // Centred titles need the same space on both sides.
  const checkmarkSpaces = withCheckmark ? (emoji === undefined ? 2 : 1) : 0;
  const reservedWidth = PADDING + (emoji ? EMOJI_WIDTH : 0) + checkmarkSpaces * CHECKMARK_WIDTH;
  const autoSize = useAutoSizeStyle({ reservedWidth, charWidth: 0.62 });
  // Both texts combined, so that the description never gets larger than the title.
  const texts = [stripTags(title), description].join(' ');
  const [off, on] = backgroundColor ?? [colors.background, colors.dark];
  const { backgroundStyle, textStyle } = useToggleAnimation({
    selected,
    background: [off, animateBackgroundColor ? on : off],
    text: [colors.text, animateTextColor ? colors.onDark : colors.text],
    border: borderColor,
  });

  function handlePress() {
    Haptics.tap();
    onPress(item);
  }

  return (
    <ScalablePress style={[styles.tile, style]}>
      <Animated.View style={[styles.background, backgroundStyle]} />
      <Pressable
        {...getLanguageProps(language)}
        accessibilityRole="button"
        accessibilityLabel={stripTags(joinLabel(title, description, label))}
        accessibilityHint={accessibilityHint}
        accessibilityState={{ selected, disabled }}
        aria-pressed={selected}
        disabled={disabled}
        hitSlop={8}
        onPress={handlePress}
        style={styles.row}
      >
        {!!emoji && <Text style={[styles.emoji, emojiStyle]}>{emoji}</Text>}
        <View style={[styles.texts, withCheckmark && styles.textsWithCheckmark]}>
          <Animated.Text style={[autoSize(styles.title, stripTags(title)), textStyle]}>
            <RichText text={title} tags={{ bold: styles.bold, light: styles.constantColor }} />
          </Animated.Text>
          {description && (
            <Animated.Text style={[autoSize(styles.description, texts), textStyle]}>
              {description}
            </Animated.Text>
          )}
        </View>
        {label && <Text style={styles.label}>{label}</Text>}
        {withCheckmark && selected && (
          <Animated.View entering={FadeIn} exiting={FadeOut} style={styles.checkmark}>
            <Icons.px24.Checkmark fill={colors.onDark} />
          </Animated.View>
        )}
      </Pressable>
    </ScalablePress>
  );
}
