import { createContext, type ReactNode, use, useState } from 'react';
import { type Colors, createSemanticColors } from './namedColors';
import { PBPalettes } from './PBPalettes';
import { type themes } from './themes';

/** Colours by slot. Only the palettes of the app have slots above `C17` and the grouped ones. */
export type ThemePalette = { [Slot in keyof typeof themes.light]: string } & {
  [Slot in keyof typeof PBPalettes.light]: string;
};

type Palettes = Record<string, Partial<ThemePalette>>;

interface AppThemeProps {
  selectedTheme?: string;
  customThemes?: Palettes;
  children: ReactNode;
}

type Theme = ThemePalette & Colors;

function addNames(palette: Partial<ThemePalette>) {
  const slots = palette as ThemePalette;
  return { ...slots, ...createSemanticColors(slots) };
}

function mergePalettes(customThemes: Palettes) {
  const merged: Palettes = { ...PBPalettes };
  for (const [name, palette] of Object.entries(customThemes)) {
    merged[name] = { ...merged[name], ...palette };
  }
  return Object.fromEntries(
    Object.entries(merged).map(([name, palette]): [string, Theme] => [name, addNames(palette)]),
  );
}

/** The palette of the nearest `AppTheme`, by slot and by name. */
export const AppThemeContext = createContext<Theme>(addNames(PBPalettes.light));

/** The colours of the nearest `AppTheme`, by what they are for. */
export const useTheme = (): Colors => use(AppThemeContext);

/** Hands the selected palette down. The palettes are merged once, when it is mounted. */
export function AppTheme({ selectedTheme = 'light', customThemes = {}, children }: AppThemeProps) {
  const [palettes] = useState(() => mergePalettes(customThemes));

  return <AppThemeContext value={palettes[selectedTheme]!}>{children}</AppThemeContext>;
}
