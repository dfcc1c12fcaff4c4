import {
  DefaultTheme,
  NavigationContainer as LibraryContainer,
  type NavigationContainerProps,
} from '@react-navigation/native';
import { setErrorScreen } from '@/platform/errors/errors';
import { useIsRightToLeft } from '@/app/ui/icons/useIsRightToLeft';
import { navigationRef } from '@/app/ui/navigation/navigationRef';
import { useTheme } from '@/app/ui/theme';
import { linking } from './linking';

const updateReportedScreen = () => setErrorScreen(navigationRef.getCurrentRoute()?.name ?? '');

type Props = Pick<NavigationContainerProps, 'children' | 'onReady' | 'onStateChange'>;

export function NavigationContainer({ children, onReady, onStateChange }: Props) {
  const colors = useTheme();
  const direction = useIsRightToLeft() ? 'rtl' : 'ltr';

  return (
    <LibraryContainer
      ref={navigationRef}
      direction={direction}
      linking={linking}
      theme={{ ...DefaultTheme, colors: { ...DefaultTheme.colors, background: colors.card } }}
      documentTitle={{ enabled: false }}
      onReady={() => {
        updateReportedScreen();
        onReady?.();
      }}
      onStateChange={state => {
        updateReportedScreen();
        onStateChange?.(state);
      }}
    >
      {children}
    </LibraryContainer>
  );
}
