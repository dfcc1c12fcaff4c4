import { type Colors, withAlpha } from '@/app/ui/theme';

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

interface ButtonColors {
  background: string;
  text: string;
  disabledBackground?: string;
  /** Defaults to the secondary text colour, which has too little contrast on dark backgrounds. */
  disabledText?: string;
  borderColor?: string;
}

const DISABLED_OVER_IMAGE = 'rgba(0, 0, 0, 0.32)';

export function getActionButtonColors(variant: ActionButtonVariant, colors: Colors) {
  const overImage = { disabledBackground: DISABLED_OVER_IMAGE, disabledText: colors.text };
  const variants: Record<ActionButtonVariant, ButtonColors> = {
    dark: { background: colors.dark, text: colors.onDark },
    gray: { background: colors.background, text: colors.text },
    grayRed: { background: colors.background, text: colors.textDanger },
    darkGray: { background: colors.darkSoft, text: colors.onDark },
    white: { background: colors.card, text: colors.text },
    whiteAlt: { background: colors.card, text: colors.text, ...overImage },
    whiteRed: {
      background: colors.card,
      text: colors.textDanger,
      borderColor: colors.danger,
      ...overImage,
    },
    grayTransparent: {
      background: withAlpha(colors.dark, 0.04),
      text: colors.text,
      disabledBackground: withAlpha(colors.fill, 0),
      disabledText: colors.text,
      // The background is barely visible on coloured surfaces.
      borderColor: colors.text,
    },
    transparent: { background: withAlpha(colors.dark, 0.36), text: colors.onDark },
  };

  return { disabledBackground: colors.fill, ...variants[variant] };
}
