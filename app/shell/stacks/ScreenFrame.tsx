import { type ReactElement } from 'react';
import { ScreenErrorBoundary } from './ScreenErrorBoundary';

interface LayoutProps {
  children: ReactElement;
  navigation: { goBack: () => void; canGoBack: () => boolean };
}

/** Phones bring screens in by themselves. */
export const screenLayout = ({ children, navigation }: LayoutProps) => (
  <ScreenErrorBoundary onClose={navigation.canGoBack() ? navigation.goBack : undefined}>
    {children}
  </ScreenErrorBoundary>
);

export const tabLayout = ({ children }: LayoutProps) => (
  <ScreenErrorBoundary>{children}</ScreenErrorBoundary>
);
