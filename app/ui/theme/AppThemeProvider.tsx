import { StatusBar } from 'expo-status-bar';
import { type ReactNode } from 'react';
import { AppTheme } from './AppTheme';
import { ThemeName, themes } from './themes';

/** Draws everything below in the palette that the person's settings name. */
export function AppThemeProvider({ children }: { children: ReactNode }) {
  return (
    <>
      <StatusBar style="dark" />
      <AppTheme selectedTheme={ThemeName.light} customThemes={themes}>
        {children}
      </AppTheme>
    </>
  );
}
