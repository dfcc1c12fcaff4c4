import { type ThemePalette, withAlpha } from '@/app/ui/theme';

export enum ActionButtonVariant {
  dark = 'dark',
  gray = 'gray',
  grayRed = 'grayRed',
  darkGray = 'darkGray',
  white = 'white',
  whiteAlt = 'whiteAlt',
  whiteRed = 'whiteRed',
  grayTransparent = 'grayTransparent',
  transparent = 'transparent',
}

interface ActionButtonColors {
  background: string;
  text: string;
  disabledBackground: string;
  borderColor?: string;
}

const DISABLED_OVER_PICTURE = 'rgba(0, 0, 0, 0.32)';

export function getActionButtonColors(
  variant: ActionButtonVariant,
  { C1, C2, C3, C4, C6, C9, C14, C20, C28, C30 }: ThemePalette,
): ActionButtonColors {
  const colors: Record<ActionButtonVariant, ActionButtonColors> = {
    dark: { background: C4, text: C9, disabledBackground: C6 },
    gray: { background: C1, text: C3, disabledBackground: C6 },
    grayRed: { background: C1, text: C14, disabledBackground: C6 },
    darkGray: { background: C28, text: C9, disabledBackground: C6 },
    white: { background: C2, text: C3, disabledBackground: C6 },
    whiteAlt: { background: C2, text: C3, disabledBackground: DISABLED_OVER_PICTURE },
    whiteRed: {
      background: C2,
      text: C14,
      disabledBackground: DISABLED_OVER_PICTURE,
      borderColor: C14,
    },
    grayTransparent: { background: C20, text: C2, disabledBackground: withAlpha(C6, 0) },
    transparent: { background: C30, text: C9, disabledBackground: C6 },
  };

  return colors[variant];
}
