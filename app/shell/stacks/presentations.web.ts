import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';

type Options = NativeStackNavigationOptions;

// A browser shows what lies under a screen only when that screen is transparent.
const raised: Options = { presentation: 'transparentModal' };

/** A screen covers the one before it only once it has come in. */
export const baseScreenOptions = raised;

const fromBottom: Options = { animation: 'slide_from_bottom' };
const sheet: Options = { ...raised, ...fromBottom, sheetCornerRadius: 32 };

/** How a route comes on screen. */
export const presentations = {
  sheet,
  shortSheet: sheet,
  tallSheet: sheet,
  fullScreen: fromBottom,
  fade: { animation: 'fade' },
  // The replaced screen is gone at once: a movement would show what lay under it.
  replacing: { animation: 'none' },
  swipeDown: fromBottom,
  fromBottom,
  fixed: {},
  anyOrientation: {},
} satisfies Record<string, Options>;

export { screenLayout, tabLayout } from './ScreenFrame.web';
