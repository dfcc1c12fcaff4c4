import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';

type Options = NativeStackNavigationOptions;

// A browser shows what lies under a screen only when that screen is transparent.
const raised: Options = { presentation: 'transparentModal' };

/** A screen covers the one before it only once it has come in. */
export const arriving = raised;

/** How a route comes on screen. */
export const presentations = {
  sheet: { ...raised, animation: 'slide_from_bottom', sheetCornerRadius: 32 },
  shortSheet: { ...raised, animation: 'slide_from_bottom', sheetCornerRadius: 32 },
  tallSheet: { ...raised, animation: 'slide_from_bottom', sheetCornerRadius: 32 },
  fullScreen: { animation: 'slide_from_bottom' },
  fade: { animation: 'fade' },
  // The replaced screen is gone at once: a movement would show what lay under it.
  replacing: { animation: 'none' },
  swipeDown: { animation: 'slide_from_bottom' },
  fromBottom: { animation: 'slide_from_bottom' },
  fixed: {},
  anyOrientation: {},
} satisfies Record<string, Options>;

export { screenLayout, tabLayout } from './ScreenFrame.web';
