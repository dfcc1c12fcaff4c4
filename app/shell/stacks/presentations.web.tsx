import { type NativeStackNavigationOptions } from '@react-navigation/native-stack';
import { type ReactElement } from 'react';
import { ScreenFrame } from './ScreenFrame.web';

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

interface LayoutProps {
  children: ReactElement;
  options: Options;
  navigation: { goBack: () => void; canGoBack: () => boolean };
}

/** Draws sheets as sheets, and brings screens in with a short movement. */
export const screenLayout = ({ children, options, navigation }: LayoutProps) => (
  <ScreenFrame
    isSheet={options.sheetCornerRadius !== undefined}
    animation={options.animation}
    isMoving={navigation.canGoBack()}
    onClose={navigation.goBack}
  >
    {children}
  </ScreenFrame>
);
