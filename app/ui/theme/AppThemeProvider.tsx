import { StatusBar } from 'expo-status-bar';
import { type ReactNode } from 'react';
import { useSelector } from 'react-redux';
import { Selectors } from '@/app/state/redux';
import { AppTheme } from './AppTheme';
import { themes } from './themes';

export function AppThemeProvider({ children }: { children: ReactNode }) {
  const { theme } = useSelector(Selectors.UserProperties.getState);

  return (
    <>
      <StatusBar style="dark" />
      <AppTheme selectedTheme={theme} customThemes={themes}>
        {children}
      </AppTheme>
    </>
  );
}
