import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';

type Options = NativeStackNavigationOptions;

// A browser shows what lies under a screen only when that screen is transparent.
const raised: Options = { presentation: 'transparentModal' };

/** How a route comes on screen. */
export const presentations = {
  sheet: { ...raised, animation: 'slide_from_bottom', sheetCornerRadius: 32 },
  shortSheet: { ...raised, animation: 'slide_from_bottom', sheetCornerRadius: 32 },
  tallSheet: { ...raised, animation: 'slide_from_bottom', sheetCornerRadius: 32 },
  fullScreen: { animation: 'slide_from_bottom' },
  fade: { animation: 'fade' },
  swipeDown: { animation: 'slide_from_bottom' },
  fromBottom: { animation: 'slide_from_bottom' },
  fixed: {},
  anyOrientation: {},
} satisfies Record<string, Options>;

export { screenLayout } from './ScreenFrame.web';
