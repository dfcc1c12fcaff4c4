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

interface ActionButtonColors {
  background: string;
  text: string;
  disabledBackground: string;
  /** Otherwise the quiet one, which a dark disabled ground hides. */
  disabledText?: string;
  borderColor?: string;
}

const DISABLED_OVER_PICTURE = 'rgba(0, 0, 0, 0.32)';

export function getActionButtonColors(
  variant: ActionButtonVariant,
  colors: Colors,
): ActionButtonColors {
  const looks: Record<ActionButtonVariant, ActionButtonColors> = {
    dark: { background: colors.dark, text: colors.onDark, disabledBackground: colors.fill },
    gray: { background: colors.ground, text: colors.text, disabledBackground: colors.fill },
    grayRed: {
      background: colors.ground,
      text: colors.textDanger,
      disabledBackground: colors.fill,
    },
    darkGray: { background: colors.darkSoft, text: colors.onDark, disabledBackground: colors.fill },
    white: { background: colors.card, text: colors.text, disabledBackground: colors.fill },
    whiteAlt: {
      background: colors.card,
      text: colors.text,
      disabledBackground: DISABLED_OVER_PICTURE,
      disabledText: colors.text,
    },
    whiteRed: {
      background: colors.card,
      text: colors.textDanger,
      disabledBackground: DISABLED_OVER_PICTURE,
      disabledText: colors.text,
      borderColor: colors.danger,
    },
    grayTransparent: {
      background: withAlpha(colors.dark, 0.04),
      text: colors.text,
      disabledBackground: withAlpha(colors.fill, 0),
      disabledText: colors.text,
      // On a coloured ground its own can hardly be seen.
      borderColor: colors.text,
    },
    transparent: {
      background: withAlpha(colors.dark, 0.36),
      text: colors.onDark,
      disabledBackground: colors.fill,
    },
  };

  return looks[variant];
}
