import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { isAndroid } from '@/platform/os';
import { ANDROID_SHEET_DETENT } from '@/app/ui/navigation/routes';

const sheet: NativeStackNavigationOptions = {
  presentation: 'formSheet',
  sheetCornerRadius: 32,
  ...(isAndroid() && { sheetAllowedDetents: [ANDROID_SHEET_DETENT] }),
  contentStyle: { height: '100%', ...(isAndroid() && { backgroundColor: 'transparent' }) },
};

export const presentations = {
  sheet,
  /** Its content doesn't have to fill the sheet. */
  shortSheet: {
    ...sheet,
    contentStyle: { ...(isAndroid() && { backgroundColor: 'transparent' }) },
  },
  /** Covers the whole screen on Android. */
  tallSheet: { ...sheet, presentation: isAndroid() ? 'modal' : 'formSheet' },
  fullScreen: { presentation: 'fullScreenModal' },
  fade: { animation: 'fade', animationDuration: 250 },
  /** For screens that replace the one that opened them. */
  replacing: {},
  swipeDown: { presentation: 'card', gestureDirection: 'vertical' },
  fromBottom: { animation: 'slide_from_bottom' },
  /** Can't be closed by swiping. */
  fixed: { gestureEnabled: false },
  anyOrientation: { orientation: 'all' },
} satisfies Record<string, NativeStackNavigationOptions>;

/** Only browsers need options for this and for `replacing`. */
export const baseScreenOptions = {};

export { screenLayout, tabLayout } from './ScreenFrame';
