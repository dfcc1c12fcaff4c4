/*
 * Draws the card of one mascot with its image, name and status. The card keeps no selection of its
 * own: the parent passes `isActive` and gets the character back through `onPress`, so the
 * highlight only moves once the parent renders again with the new choice.
 */
import { useTranslation } from 'react-i18next';
import { Image, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { type Character } from '@/app/state/userProperties/enums';
import { PressableScale } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

/**
 * `Characters` calculates its scroll offset from this width, so the card has to keep using it as
 * well.
 */
export const ITEM_WIDTH = 148;

interface CharacterItemProps {
  character: Character;
  image: number;
  isActive: boolean;
  /**
   * Changes the text and the colour of the status. Without it, the mascot counts as unlocked.
   */
  isGift?: boolean;
  onPress: (character: Character) => void;
  style?: StyleProp<ViewStyle>;
}

export function CharacterItem({
  character,
  image,
  isActive,
  isGift = false,
  onPress,
  style,
}: CharacterItemProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  // Only the colour of the border is animated. Its width stays the same, so selecting a card
  // doesn't shift its content.
  const cardStyle = useAnimatedStyle(() => ({
    borderColor: withTiming(isActive ? colors.brand : colors.card, { duration: 250 }),
  }));
  // Used for the visible text and the accessibility label. The card's content is under
  // `aria-hidden`, so the label has to carry both the name and the status.
  const status = t(isGift ? 'exclusive' : 'unlocked');

  return (
    <PressableScale
      accessibilityLabel={joinLabel(character, status)}
      aria-pressed={isActive}
      accessibilityState={{ selected: isActive }}
      withHaptic
      onPress={() => onPress(character)}
      containerStyle={style}
    >
      <Animated.View
        aria-hidden
        style={[styles.card, { backgroundColor: colors.background }, cardStyle]}
      >
        <Image source={image} resizeMode="contain" style={styles.image} />
        <Text numberOfLines={1} style={[styles.name, { color: colors.text }]}>
          {character}
        </Text>
        <FitText style={[styles.status, { color: isGift ? colors.gift : colors.textSecondary }]}>
          {status}
        </FitText>
      </Animated.View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  card: {
    width: ITEM_WIDTH,
    height: 188,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 4,
    borderRadius: 20,
  },
  image: { width: 140, height: 88, marginBottom: 12 },
  name: { ...Typography.Body17Semibold, textTransform: 'capitalize' },
  status: { ...Typography.Caption11Regular, marginTop: 2 },
});
