/*
 * Previews the selected mascot on its own background above a horizontal list of cards. The
 * selection lives in the store: pressing a card dispatches the character, and the new state then
 * changes the preview, the background and the active card together. The list is centred on the
 * current card when it is laid out, not when a card is pressed. Analytics wait until the screen
 * closes, so trying out several mascots yields one event at most.
 */
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Image, ScrollView, StyleSheet, Text, useWindowDimensions, View } from 'react-native';
import Animated, {
  FadeInDown,
  FadeOutUp,
  LayoutAnimationConfig,
  ZoomIn,
  ZoomOut,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsAppearanceAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { type Character } from '@/app/state/userProperties/enums';
import { IconButton } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { useMouseDragScroll } from '@/app/ui/gestures/useMouseDragScroll';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { leftToRight, Typography, useTheme } from '@/app/ui/theme';
import { CharacterItem, ITEM_WIDTH } from './CharacterItem';
import { characters } from './mascots';

/**
 * The gap and the margin are used in the styles of the list and in `scrollToCurrent`. Spacing set
 * elsewhere would make the calculated offset miss the card.
 */
const GAP = 4;
const MARGIN = 12;
/**
 * A fixed text for the preview, independent of the user's goal and meals.
 */
const SAMPLE_CALORIES = '2100 / 2100';

/** Reports the selected mascot when the screen closes, if it has changed. */
function useCharacterAnalytics(character: Character) {
  // State without a setter keeps the value of the first render, which is the baseline for the
  // comparison on closing.
  const [initialCharacter] = useState(character);
  // The cleanup below is created once and would otherwise only see the character of the first
  // render. The ref gives it the latest one.
  const latestCharacter = useRef(character);

  useEffect(() => {
    latestCharacter.current = character;
  }, [character]);

  // The effect does nothing but return a cleanup. As `initialCharacter` doesn't change, the
  // cleanup runs when the screen unmounts. Going from one mascot to a second and a third reports
  // only the third, and returning to the first reports nothing.
  useEffect(
    () => () => {
      const value = latestCharacter.current;
      if (value === initialCharacter) return;
      AnalyticsEvents.Appearance.action(AnalyticsAppearanceAction.selectCharacter, { value });
    },
    [initialCharacter],
  );
}

/** Selects the mascot, which only this screen shows. Currently, no screen or link opens it. */
export function Characters({ navigation }: ScreenProps<typeof NavigatorScreens.Characters>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const { width, height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const { character: selectedCharacter } = useAppSelector(Selectors.UserProperties.getState);
  // A stored character that is missing from the list falls back to the first mascot, so the
  // preview has something to show. The assertion holds because the list is built from a fixed,
  // non-empty set of names.
  const current =
    characters.find(({ character }) => character === selectedCharacter) ?? characters[0]!;
  // The character is part of the keys of the name and the image below. A new mascot therefore
  // remounts both, which plays their exiting and entering animations. `skipEntering` suppresses
  // the entering animation when the screen first appears.
  const { character, image, backgroundImage } = current;
  const scrollView = useRef<ScrollView>(null);
  useMouseDragScroll(scrollView);
  // Grows from 60 % in windows of up to 667 points in height to 100 % at 844 points.
  const imageScale = Math.min(Math.max(0.6 + (0.4 * (height - 667)) / (844 - 667), 0.6), 1);
  // In a window 400 points wide and 755.5 points high, the scale is 0.6 + 0.4 * 88.5 / 177 = 0.8,
  // so the image is 320 points wide.
  const imageWidth = width * imageScale;

  // Gets the character after the fallback, not the stored one. Falling back to the first mascot is
  // thus not reported as a change.
  useCharacterAnalytics(character);

  // Centres the current card by taking the left edge of the card and subtracting half of the space
  // that the card leaves in the window. For the third card in a window 390 points wide, the edge
  // is at 12 + 2 * 152 = 316 and the offset is 316 - 121 = 195. It runs from `onLayout`, so the
  // list is also centred again when its size changes.
  function scrollToCurrent() {
    const start = MARGIN + characters.indexOf(current) * (ITEM_WIDTH + GAP);
    scrollView.current?.scrollTo({ x: start - (width - ITEM_WIDTH) / 2, animated: false });
  }

  return (
    <View style={styles.screen}>
      <Image source={backgroundImage} style={styles.background} />
      <Text
        accessibilityRole="header"
        style={[styles.title, { color: colors.text, marginTop: top + 16 }]}
      >
        {t('appearance')}
      </Text>
      <IconButton
        Icon={Icons.px24.AppearanceCross}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        fillColor={colors.black}
        onPress={withHapticTap(navigation.goBack)}
        style={[styles.close, { top: top + 15 }]}
      />
      <LayoutAnimationConfig skipEntering>
        <View style={styles.stage}>
          <Animated.Text
            key={`name-${character}`}
            entering={FadeInDown}
            exiting={FadeOutUp}
            style={[styles.name, { color: colors.text }]}
          >
            {character}
          </Animated.Text>
          <Animated.Image
            key={`image-${character}`}
            entering={ZoomIn}
            exiting={ZoomOut}
            source={image}
            resizeMode="contain"
            style={{ width: imageWidth, height: imageWidth * (247 / 393) }}
          />
          <FitText style={[styles.count, { color: colors.text }]}>{SAMPLE_CALORIES}</FitText>
          <Text style={[styles.caption, { color: colors.textSecondary }]}>
            {t('caloriesEaten')}
          </Text>
        </View>
      </LayoutAnimationConfig>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        ref={scrollView}
        onLayout={scrollToCurrent}
        // The scroll offset is calculated from the left.
        style={[styles.scrollView, leftToRight, { marginBottom: bottom + 16 }]}
        contentContainerStyle={styles.cards}
      >
        {characters.map(({ backgroundImage: _, ...mascot }) => (
          <CharacterItem
            key={mascot.character}
            {...mascot}
            isActive={mascot.character === character}
            onPress={chosen => dispatch(Actions.UserProperties.update({ character: chosen }))}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * `flexGrow: 0` keeps the list as high as its cards, since a scroll view grows by default. The
 * stage with `flex: 1` takes the remaining height.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center' },
  background: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  title: Typography.Body17Semibold,
  close: { position: 'absolute', end: 16 },
  stage: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  name: {
    ...Typography.HugeTitle40Semibold,
    fontSize: 36,
    lineHeight: 43.2,
    letterSpacing: 0.33,
    textTransform: 'capitalize',
  },
  count: {
    ...Typography.Rounded40Semibold,
    alignSelf: 'stretch',
    textAlign: 'center',
    marginTop: 12,
    marginHorizontal: 16,
  },
  caption: Typography.Caption11CapsSemibold,
  scrollView: { flexGrow: 0, alignSelf: 'stretch' },
  cards: { gap: GAP, paddingHorizontal: MARGIN },
});
