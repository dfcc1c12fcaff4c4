import { type ReactElement } from 'react';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

interface LayoutProps {
  children: ReactElement;
  navigation: { goBack: () => void; canGoBack: () => boolean };
}

/** Only adds an error boundary, because the native stack animates screens itself. */
export const screenLayout = ({ children, navigation }: LayoutProps) => (
  <ScreenErrorBoundary onClose={navigation.canGoBack() ? navigation.goBack : undefined}>
    {children}
  </ScreenErrorBoundary>
);

export const tabLayout = ({ children }: LayoutProps) => (
  <ScreenErrorBoundary>{children}</ScreenErrorBoundary>
);
