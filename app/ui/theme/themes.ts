import { type ThemeName } from '@/app/state/userProperties/enums';

/** Slots with a semantic name are described in `semanticColors.ts`. The others are unused. */
const light = {
  /** Background of images, and shadows. */
  C0: '#000000',
  C1: '#F5F5F5',
  C2: '#FFFFFF',
  C3: '#222222',
  C4: '#222222',
  C5: 'rgba(34, 34, 34, 0.56)',
  C6: '#EBEBEB',
  C7: 'rgba(34, 34, 34, 0.24)',
  C8: '#000000',
  C9: '#FFFFFF',
  C10: '#59B74F',
  C11: '#E6E6E6',
  C12: 'rgba(130, 144, 255, 1)',
  /** Selected items. */
  C13: '#222222',
  C14: '#EB482F',
  C15: '#FFB800',
  C16: '#FEF7DD',
  /** Light orange fill. */
  C17: 'rgba(255, 220, 167, 1)',
  C18: '#FF9900',
  /** Fill behind orange text. */
  C19: 'rgba(255, 153, 0, 0.12)',
  /** Lightest grey fill. */
  C20: 'rgba(34, 34, 34, 0.04)',
  /** Border of a photo. */
  C21: 'rgba(202, 202, 202, 0.12)',
  C22: 'rgba(202, 202, 202, 0.32)',
  C23: 'rgba(138, 133, 241, 1)',
  C24: 'rgba(255, 130, 186, 1)',
  C25: 'rgba(255, 192, 158, 1)',
  /** Light backdrop. */
  C26: 'rgba(0, 0, 0, 0.24)',
  C27: 'rgba(0, 0, 0, 0.48)',
  C28: '#363636',
  /** Dark fill that is the same in every palette. */
  C29: '#222222',
  /** Notes and chart labels. */
  C30: 'rgba(34, 34, 34, 0.36)',
  /** Text over an image. */
  C31: 'rgba(255, 255, 255, 0.75)',
  /** Fill on a dark background. */
  C32: 'rgba(255, 255, 255, 0.16)',
  C33: '#FF6C2D',
  /** Background of an image. */
  C34: 'rgba(0, 0, 0, 0.08)',
  C35: 'rgba(228, 243, 227, 1)',
  /** Background of a card. */
  C36: 'rgba(221, 229, 244, 1)',
  C37: 'rgba(76, 133, 255, 1)',
  /** Background of a badge. */
  C38: 'rgba(222, 239, 220, 1)',
  /** Text on light green. */
  C39: 'rgba(0, 132, 42, 1)',
  C40: 'rgba(52, 90, 173, 1)',
  C41: 'rgba(237, 87, 64, 1)',
  /** Input over an image. */
  C42: 'rgba(255, 255, 255, 0.8)',
  C43: 'rgba(245, 245, 245, 0.24)',
  C44: 'rgba(237, 87, 64, 0.08)',
  /** Border over an image. */
  C45: 'rgba(255, 255, 255, 0.32)',
  /** Translucent panel. */
  C46: 'rgba(255, 255, 255, 0.9)',
  C47: '#6F20CF',
  /** Background of exclusive offers. */
  C48: '#F6F3FF',
  /** Fill behind green text. */
  C49: 'rgba(89, 183, 79, 0.12)',
  /** Lightest green fill. */
  C50: 'rgba(89, 183, 79, 0.08)',
  /** Fill behind dark orange text. */
  C51: 'rgba(255, 108, 45, 0.12)',
  /** Lightest orange fill. */
  C52: 'rgba(255, 108, 45, 0.08)',
  /** Translucent grey fill. */
  C54: 'rgba(230, 230, 230, 0.64)',
  C55: '#EA965F',
  C56: '#E1EBEC',
  /** Spinner in a tag. */
  C57: '#498470',
  C58: '#FFE5DB',
  /** Text and icon of a warning. */
  C59: '#FF8543',

  // Backgrounds
  R1_01: '#ECF4F8',
  R1_02: '#F6F7F7',
  /** Background of a secondary control. */
  R1_03: '#F6F7F7',
  /** Cards on the home screen. */
  R1_04: '#FFFFFF',
  R1_05: '#F1F2F2',

  // Text
  R2_01: '#0C0D0E',
  R2_02: 'rgba(12, 13, 14, 0.4)',
  R2_03: 'rgba(12, 13, 14, 0.32)',
  /** Units and hints. */
  R2_04: 'rgba(12, 13, 14, 0.24)',
  /** Text on dark fills. */
  R2_05: '#FFFFFF',

  // Controls
  R3_01: '#0C0D0E',
  /** White controls. */
  R3_02: '#FFFFFF',

  // Shadows and icons
  R4_01: '#0C0D0E',
  R4_02: 'rgba(12, 13, 14, 0.32)',
  /** Disabled icons. */
  R4_03: 'rgba(12, 13, 14, 0.24)',
  /** Icons on dark fills. */
  R4_04: '#FFFFFF',

  // Chart categories
  R5_01: '#EB482F',
  /** Carbs. */
  R5_02: '#EA965F',
  R5_03: '#59B74F',
  R5_04: '#8D6BD8',
  R5_05: '#E66F9E',
  R5_06: '#F2C84B',

  // States
  R6_01: '#EB482F',
  /** Added items, fat and success. */
  R6_02: '#59B74F',
  /** Warnings. */
  R6_03: '#FF9900',
  /** Current day in the calendar. */
  R6_04: '#FFB800',
  /** Water. */
  R6_05: '#4C85FF',

  // Borders
  /** High-contrast border. */
  R7_01: '#0C0D0E',
  R7_02: 'rgba(12, 13, 14, 0.08)',
  /** Border of a secondary card. */
  R7_03: '#F6F7F7',
  /** Border on dark fills. */
  R7_04: 'rgba(255, 255, 255, 0.16)',
};

/** Palettes of the app. The dark theme uses the light colours for now. */
export const themes = { light, dark: { ...light } } satisfies Record<ThemeName, typeof light>;
