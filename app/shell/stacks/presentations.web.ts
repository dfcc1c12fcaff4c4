import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';

type Options = NativeStackNavigationOptions;

// In browsers, the previous screen is only visible during transitions if the next is transparent.
const transparent: Options = { presentation: 'transparentModal' };

export const baseScreenOptions = transparent;

const fromBottom: Options = { animation: 'slide_from_bottom' };
const sheet: Options = { ...transparent, ...fromBottom, sheetCornerRadius: 32 };

export const presentations = {
  sheet,
  shortSheet: sheet,
  tallSheet: sheet,
  fullScreen: fromBottom,
  fade: { animation: 'fade' },
  // The replaced screen is removed immediately, so an animation would reveal the one below it.
  replacing: { animation: 'none' },
  swipeDown: fromBottom,
  fromBottom,
  // Only phones have swipe gestures and lock the orientation.
  fixed: {},
  anyOrientation: {},
} satisfies Record<string, Options>;

export { screenLayout, tabLayout } from './ScreenFrame.web';
