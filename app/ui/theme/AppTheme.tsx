import { createContext, type ReactNode, use, useState } from 'react';
import { PBPalettes } from './PBPalettes';
import { type themes } from './themes';

/**
 * Colours by slot: the editor shows what each is for. Only the palettes of the app have slots above
 * `C17` and the grouped ones.
 */
export type ThemePalette = { [Slot in keyof typeof themes.light]: string } & {
  [Slot in keyof typeof PBPalettes.light]: string;
};

type Palettes = Record<string, Partial<ThemePalette>>;

interface AppThemeProps {
  selectedTheme?: string;
  customThemes?: Palettes;
  children: ReactNode;
}

function mergePalettes(customThemes: Palettes): Palettes {
  const merged: Palettes = { ...PBPalettes };
  for (const [name, palette] of Object.entries(customThemes)) {
    merged[name] = { ...merged[name], ...palette };
  }
  return merged;
}

export const AppThemeContext = createContext(PBPalettes.light as ThemePalette);

/** The palette of the nearest `AppTheme`. */
export const useTheme = () => use(AppThemeContext);

/** Hands the selected palette down. The palettes are merged once, when it is mounted. */
export function AppTheme({ selectedTheme = 'light', customThemes = {}, children }: AppThemeProps) {
  const [palettes] = useState(() => mergePalettes(customThemes));

  return (
    <AppThemeContext value={palettes[selectedTheme] as ThemePalette}>{children}</AppThemeContext>
  );
}
