import { useState } from 'react';
import { type LayoutChangeEvent, StyleSheet, type TextStyle } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenSize, ScreenSizeUtils } from '@/framework/utils/ScreenSize';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/framework/utils/screen';
import { useFontScale } from '@/app/ui/text';
import { PBTypography } from '@/app/ui/theme';
import { getStoryColors, type StoriesGroup, type StorySlide } from './types';

const IS_TALL = ScreenSizeUtils.greaterThan(ScreenSize.iPhoneSe2ndGen);
const BOTTOM_PADDING = 32;
/** Space below the text that raises it on small screens. */
const BOTTOM_SPACER_HEIGHT = IS_TALL ? 0 : 64;
/** Height of an image's content on a cover and on a page with text. */
const IMAGE_HEIGHTS = { cover: SCREEN_HEIGHT * 0.73, page: SCREEN_HEIGHT * 0.37 };
/** Height of the progress bar and the close button. */
const BAR_HEIGHT = 72;
/** Height of the button and its margins. */
const BUTTON_AREA_HEIGHT = 98;

/** Whether the text needs a smaller font. At a width of 375 points, 480 characters are the limit. */
function isLong(descriptions: readonly string[]) {
  // At this width, each paragraph counts as 30 characters more.
  const characters = descriptions.join('').length + (11_250 / SCREEN_WIDTH) * descriptions.length;
  return characters > 180_000 / SCREEN_WIDTH;
}

function getTitleStyle(hasDescriptions: boolean) {
  if (hasDescriptions) return IS_TALL ? PBTypography.StoriesHeadline2 : PBTypography.Title28Bold;
  return IS_TALL ? PBTypography.StoriesHeadline1 : PBTypography.Title34Bold;
}

const scale = ({ fontSize = 17, lineHeight = 22, ...style }: TextStyle, factor: number) => ({
  ...style,
  fontSize: fontSize * factor,
  lineHeight: lineHeight * factor,
});

/** Shrinks enlarged text until the story fits, but not below the default font size. */
export function useStoryFit({ button }: StorySlide) {
  const { top, bottom } = useSafeAreaInsets();
  const minScale = 1 / Math.max(1, useFontScale());
  const [textScale, setTextScale] = useState(1);
  const availableHeight =
    SCREEN_HEIGHT - top - BAR_HEIGHT - bottom - (button ? BUTTON_AREA_HEIGHT : BOTTOM_PADDING);

  function handleLayout({ nativeEvent }: LayoutChangeEvent) {
    const overflow = nativeEvent.layout.height / availableHeight;
    // Smaller text also needs fewer lines, so its height shrinks with the square of its size.
    if (overflow > 1) setTextScale(Math.max(minScale, (textScale * 0.98) / Math.sqrt(overflow)));
  }
  return { textScale, handleLayout };
}

export function useStoryItemStyles(group: StoriesGroup, story: StorySlide, textScale: number) {
  const { top, bottom } = useSafeAreaInsets();
  const { text, buttonBackground } = getStoryColors(group, story);
  const { descriptions = [], button } = story;
  const hasDescriptions = descriptions.length > 0;
  const isSmall = !IS_TALL || isLong(descriptions);

  return StyleSheet.create({
    layer: {
      ...StyleSheet.absoluteFill,
      paddingTop: top + 8,
      paddingHorizontal: 16,
      paddingBottom: bottom + (button ? 16 : BOTTOM_PADDING),
    },
    imageSpacer: {
      flexGrow: 1,
      flexShrink: 1,
      flexBasis: IMAGE_HEIGHTS[hasDescriptions ? 'page' : 'cover'] - top - 8,
    },
    // Shrinks before the space for the image does.
    bottomSpacer: { flexShrink: 1000, flexBasis: button ? 0 : BOTTOM_SPACER_HEIGHT },
    title: {
      ...scale(getTitleStyle(hasDescriptions), textScale),
      color: text,
      marginBottom: hasDescriptions ? 8 : 0,
    },
    description: {
      ...scale(isSmall ? PBTypography.Headline17Semibold : PBTypography.StoriesText, textScale),
      color: text,
      marginTop: 16,
    },
    button: {
      height: 50,
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      marginTop: 32,
      borderRadius: 10,
      backgroundColor: buttonBackground,
    },
    pressed: { opacity: 0.9 },
    buttonText: { ...PBTypography.Headline17Semibold, color: button?.textColor ?? '#FFFFFF' },
  });
}
