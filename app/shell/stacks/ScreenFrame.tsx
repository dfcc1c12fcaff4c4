import { type ReactElement } from 'react';
import { ScreenFence } from './ScreenFence';

interface LayoutProps {
  children: ReactElement;
  navigation: { goBack: () => void; canGoBack: () => boolean };
}

/** Phones bring screens in by themselves. */
export const screenLayout = ({ children, navigation }: LayoutProps) => (
  <ScreenFence onClose={navigation.canGoBack() ? navigation.goBack : undefined}>
    {children}
  </ScreenFence>
);

export const tabLayout = ({ children }: LayoutProps) => <ScreenFence>{children}</ScreenFence>;
