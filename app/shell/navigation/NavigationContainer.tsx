import {
  DefaultTheme,
  NavigationContainer as LibraryContainer,
  type NavigationContainerProps,
} from '@react-navigation/native';
import { isRightToLeft } from '@/platform/device/direction';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { useTheme } from '@/app/ui/theme';
import { linking } from './linking';

type Props = Pick<NavigationContainerProps, 'children' | 'onReady' | 'onStateChange'>;

/** Holds where the person is, with one reference for all code outside the screens. */
export function NavigationContainer(props: Props) {
  const { C2 } = useTheme();

  return (
    <LibraryContainer
      {...props}
      ref={navigationRef}
      direction={isRightToLeft ? 'rtl' : 'ltr'}
      linking={linking}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: C2 } }}
      documentTitle={{ enabled: false }}
    />
  );
}
