import { createContext, type ReactNode, use, useState } from 'react';
import { type Colors, createSemanticColors } from './semanticColors';
import { PBPalettes } from './PBPalettes';
import { type themes } from './themes';

/** Colours by slot, such as `C3`. The `dev` palette has only the slots of `PBPalettes`. */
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

function addSemanticColors(palette: Partial<ThemePalette>) {
  const slots = palette as ThemePalette;
  return { ...slots, ...createSemanticColors(slots) };
}

function mergePalettes(customThemes: Palettes) {
  const merged: Palettes = { ...PBPalettes };
  for (const [name, palette] of Object.entries(customThemes)) {
    merged[name] = { ...merged[name], ...palette };
  }
  return Object.fromEntries(
    Object.entries(merged).map(([name, palette]): [string, Theme] => [
      name,
      addSemanticColors(palette),
    ]),
  );
}

/** Palette of the closest `AppTheme`. */
export const AppThemeContext = createContext<Theme>(addSemanticColors(PBPalettes.light));

/** Semantic colours of the closest `AppTheme`. */
export const useTheme = (): Colors => use(AppThemeContext);

/** Provides the selected palette. `customThemes` are read only on mount. */
export function AppTheme({ selectedTheme = 'light', customThemes = {}, children }: AppThemeProps) {
  const [palettes] = useState(() => mergePalettes(customThemes));

  return <AppThemeContext value={palettes[selectedTheme]!}>{children}</AppThemeContext>;
}
