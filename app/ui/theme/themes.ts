import { type ThemeName } from '@/app/state/userProperties/enums';

/** Screens know the slots by their names in `namedColors.ts`; those that have none say here what they are. */
const light = {
  /** Black: the ground behind pictures, and shadows. */
  C0: '#000000',
  C1: '#F5F5F5',
  C2: '#FFFFFF',
  C3: '#222222',
  C4: '#222222',
  /** Secondary text. */
  C5: 'rgba(34, 34, 34, 0.56)',
  C6: '#EBEBEB',
  C7: 'rgba(34, 34, 34, 0.24)',
  C8: '#000000',
  C9: '#FFFFFF',
  C10: '#59B74F',
  C11: '#E6E6E6',
  C12: 'rgba(130, 144, 255, 1)',
  /** The dark fill of what is selected. */
  C13: '#222222',
  C14: '#EB482F',
  C15: '#FFB800',
  C16: '#FEF7DD',
  /** A pale orange fill. */
  C17: 'rgba(255, 220, 167, 1)',
  C18: '#FF9900',
  /** A breath of orange behind orange text. */
  C19: 'rgba(255, 153, 0, 0.12)',
  /** The faintest grey fill. */
  C20: 'rgba(34, 34, 34, 0.04)',
  /** The border around a photo. */
  C21: 'rgba(202, 202, 202, 0.12)',
  C22: 'rgba(202, 202, 202, 0.32)',
  C23: 'rgba(138, 133, 241, 1)',
  C24: 'rgba(255, 130, 186, 1)',
  C25: 'rgba(255, 192, 158, 1)',
  /** A light shade over what lies behind. */
  C26: 'rgba(0, 0, 0, 0.24)',
  C27: 'rgba(0, 0, 0, 0.48)',
  C28: '#363636',
  /** A dark fill that stays dark in every palette. */
  C29: '#222222',
  /** Small notes and the labels of charts. */
  C30: 'rgba(34, 34, 34, 0.36)',
  /** White, a little transparent: text over a picture. */
  C31: 'rgba(255, 255, 255, 0.75)',
  /** White, hardly visible: fills over a dark ground. */
  C32: 'rgba(255, 255, 255, 0.16)',
  C33: '#FF6C2D',
  /** The faint grey behind a picture. */
  C34: 'rgba(0, 0, 0, 0.08)',
  C35: 'rgba(228, 243, 227, 1)',
  /** Pale blue behind a card. */
  C36: 'rgba(221, 229, 244, 1)',
  C37: 'rgba(76, 133, 255, 1)',
  /** Pale green behind a badge. */
  C38: 'rgba(222, 239, 220, 1)',
  /** Dark green text on pale green. */
  C39: 'rgba(0, 132, 42, 1)',
  C40: 'rgba(52, 90, 173, 1)',
  C41: 'rgba(237, 87, 64, 1)',
  /** A field over a picture. */
  C42: 'rgba(255, 255, 255, 0.8)',
  C43: 'rgba(245, 245, 245, 0.24)',
  C44: 'rgba(237, 87, 64, 0.08)',
  /** A white border over a picture. */
  C45: 'rgba(255, 255, 255, 0.32)',
  /** A white panel that lets a little through. */
  C46: 'rgba(255, 255, 255, 0.9)',
  C47: '#6F20CF',
  /** Pale violet behind what is exclusive. */
  C48: '#F6F3FF',
  /** A breath of green behind green text. */
  C49: 'rgba(89, 183, 79, 0.12)',
  /** The faintest green fill. */
  C50: 'rgba(89, 183, 79, 0.08)',
  /** A breath of orange behind strong orange. */
  C51: 'rgba(255, 108, 45, 0.12)',
  /** The faintest orange fill. */
  C52: 'rgba(255, 108, 45, 0.08)',
  /** A grey fill that lets the ground through. */
  C54: 'rgba(230, 230, 230, 0.64)',
  C55: '#EA965F',
  C56: '#E1EBEC',
  /** The spinner in that pill. */
  C57: '#498470',
  C58: '#FFE5DB',
  /** The text and icon of a warning. */
  C59: '#FF8543',

  // Backgrounds
  R1_01: '#ECF4F8',
  R1_02: '#F6F7F7',
  /** A quiet ground of a control. */
  R1_03: '#F6F7F7',
  /** Cards on Home. */
  R1_04: '#FFFFFF',
  R1_05: '#F1F2F2',

  // Texts, in falling emphasis
  R2_01: '#0C0D0E',
  /** Descriptions. */
  R2_02: 'rgba(12, 13, 14, 0.4)',
  /** Labels. */
  R2_03: 'rgba(12, 13, 14, 0.32)',
  /** Units and hints. */
  R2_04: 'rgba(12, 13, 14, 0.24)',
  /** Text on dark fills. */
  R2_05: '#FFFFFF',

  // Fills of dark and white controls
  R3_01: '#0C0D0E',
  /** The white control. */
  R3_02: '#FFFFFF',

  // Shadows and icons
  R4_01: '#0C0D0E',
  R4_02: 'rgba(12, 13, 14, 0.32)',
  /** Icons of what is switched off. */
  R4_03: 'rgba(12, 13, 14, 0.24)',
  /** Icons on dark fills. */
  R4_04: '#FFFFFF',

  // Categories of charts
  /** Red category. */
  R5_01: '#EB482F',
  /** Carbs. */
  R5_02: '#EA965F',
  /** Green category. */
  R5_03: '#59B74F',
  R5_04: '#8D6BD8',
  R5_05: '#E66F9E',
  R5_06: '#F2C84B',

  // States: red, green, orange, yellow, blue
  R6_01: '#EB482F',
  /** Additions, fat, what went well. */
  R6_02: '#59B74F',
  /** Orange: attention. */
  R6_03: '#FF9900',
  /** Yellow: today in the calendar. */
  R6_04: '#FFB800',
  /** Blue: water. */
  R6_05: '#4C85FF',

  // Borders and dividers
  /** A strong border. */
  R7_01: '#0C0D0E',
  /** Dividers. */
  R7_02: 'rgba(12, 13, 14, 0.08)',
  /** The border of a quiet card. */
  R7_03: '#F6F7F7',
  /** A border on dark fills. */
  R7_04: 'rgba(255, 255, 255, 0.16)',
};

/** The app's palettes. The dark one has the light one's colours until it gets its own. */
export const themes = { light, dark: { ...light } } satisfies Record<ThemeName, typeof light>;
