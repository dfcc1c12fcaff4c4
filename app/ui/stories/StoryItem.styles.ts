import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ScreenSize, ScreenSizeUtils } from '@/framework/utils/ScreenSize';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { PBTypography } from '@/app/ui/theme';
import { getStoryColors, type StoriesGroup, type StorySlide } from './types';

const IS_TALL = ScreenSizeUtils.greaterThan(ScreenSize.iPhoneSe2ndGen);
const BOTTOM_PADDING = IS_TALL ? 32 : 96;

/** Paragraphs that would fill too much of the screen are set smaller; each break counts as well. */
function isLong(descriptions: readonly string[]) {
  const letters = descriptions.join('').length + (11_250 / SCREEN_WIDTH) * descriptions.length;
  return letters > 180_000 / SCREEN_WIDTH;
}

function getTitleStyle(hasDescriptions: boolean) {
  if (hasDescriptions) return IS_TALL ? PBTypography.StoriesHeadline2 : PBTypography.Title28Bold;
  return IS_TALL ? PBTypography.StoriesHeadline1 : PBTypography.Title34Bold;
}

export function useStoryItemStyles(group: StoriesGroup, story: StorySlide) {
  const { top, bottom } = useSafeAreaInsets();
  const { text, buttonBackground } = getStoryColors(group, story);
  const { descriptions = [], button } = story;
  const hasDescriptions = descriptions.length > 0;
  const isSmall = !IS_TALL || isLong(descriptions);

  return StyleSheet.create({
    layer: {
      flex: 1,
      justifyContent: 'flex-end',
      paddingTop: top + 8,
      paddingHorizontal: 16,
      paddingBottom: bottom + (button ? 16 : BOTTOM_PADDING),
    },
    title: {
      ...getTitleStyle(hasDescriptions),
      color: text,
      marginBottom: hasDescriptions ? 8 : 0,
    },
    description: {
      ...(isSmall ? PBTypography.Headline17Semibold : PBTypography.StoriesText),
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
