import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';

type Options = NativeStackNavigationOptions;

// In browsers, the previous screen is only visible below a transparent one.
const transparent: Options = { presentation: 'transparentModal' };

/** Keeps the previous screen visible during the transition. */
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
  fixed: {},
  anyOrientation: {},
} satisfies Record<string, Options>;

export { screenLayout, tabLayout } from './ScreenFrame.web';
