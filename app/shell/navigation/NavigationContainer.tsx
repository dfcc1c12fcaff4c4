import {
  DefaultTheme,
  NavigationContainer as LibraryContainer,
  type NavigationContainerProps,
} from '@react-navigation/native';
import { isRightToLeft } from '@/platform/device/direction';
import { setErrorScreen } from '@/platform/errors/errors';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { useTheme } from '@/app/ui/theme';
import { linking } from './linking';

const tellScreen = () => setErrorScreen(navigationRef.getCurrentRoute()?.name ?? '');

type Props = Pick<NavigationContainerProps, 'children' | 'onReady' | 'onStateChange'>;

/** Holds where the person is, with one reference for all code outside the screens. */
export function NavigationContainer({ children, onReady, onStateChange }: Props) {
  const colors = useTheme();

  return (
    <LibraryContainer
      ref={navigationRef}
      direction={isRightToLeft ? 'rtl' : 'ltr'}
      linking={linking}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.card } }}
      documentTitle={{ enabled: false }}
      onReady={() => {
        tellScreen();
        onReady?.();
      }}
      onStateChange={state => {
        tellScreen();
        onStateChange?.(state);
      }}
    >
      {children}
    </LibraryContainer>
  );
}
