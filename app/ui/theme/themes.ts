import { type ThemeName } from '@/app/state/userProperties/enums';

const light = {
  /** Black: the ground behind pictures, and shadows. */
  C0: '#000000',
  /** The grey ground of screens, and of controls on white. */
  C1: '#F5F5F5',
  /** White: cards, sheets, rows, pages. */
  C2: '#FFFFFF',
  /** Main text and icons. */
  C3: '#222222',
  /** Dark fills of controls. */
  C4: '#222222',
  /** Secondary text. */
  C5: 'rgba(34, 34, 34, 0.56)',
  /** Light grey fills, handles, rules of charts. */
  C6: '#EBEBEB',
  /** Tertiary text, placeholders, chevrons. */
  C7: 'rgba(34, 34, 34, 0.24)',
  /** The camera screen. */
  C8: '#000000',
  /** Text and icons on dark or coloured fills. */
  C9: '#FFFFFF',
  /** Green: what went well, switches that are on, fat. */
  C10: '#59B74F',
  /** Separators and borders. */
  C11: '#E6E6E6',
  /** Accent: links, the weight line, the selected segment. */
  C12: 'rgba(130, 144, 255, 1)',
  /** The dark fill of what is selected. */
  C13: '#222222',
  /** Red: what deletes, goal lines. */
  C14: '#EB482F',
  /** Amber: fasting, eaten calories, carbs on cards. */
  C15: '#FFB800',
  /** The pale yellow behind a menu. */
  C16: '#FEF7DD',
  /** A pale orange fill. */
  C17: 'rgba(255, 220, 167, 1)',
  /** Orange: highlighted words of a title, a slow pace. */
  C18: '#FF9900',
  /** A breath of orange behind orange text. */
  C19: 'rgba(255, 153, 0, 0.12)',
  /** The faintest grey fill. */
  C20: 'rgba(34, 34, 34, 0.04)',
  /** The border around a photo. */
  C21: 'rgba(202, 202, 202, 0.12)',
  /** A grey fill over pictures. */
  C22: 'rgba(202, 202, 202, 0.32)',
  /** Carbs in charts. */
  C23: 'rgba(138, 133, 241, 1)',
  /** Protein in charts. */
  C24: 'rgba(255, 130, 186, 1)',
  /** Fat in charts. */
  C25: 'rgba(255, 192, 158, 1)',
  /** A light shade over what lies behind. */
  C26: 'rgba(0, 0, 0, 0.24)',
  /** A dark shade over what lies behind. */
  C27: 'rgba(0, 0, 0, 0.48)',
  /** Toasts, dark buttons, the dark pages of the questionnaire. */
  C28: '#363636',
  /** A dark fill that stays dark in every palette. */
  C29: '#222222',
  /** Small notes and the labels of charts. */
  C30: 'rgba(34, 34, 34, 0.36)',
  /** White, a little transparent: text over a picture. */
  C31: 'rgba(255, 255, 255, 0.75)',
  /** White, hardly visible: fills over a dark ground. */
  C32: 'rgba(255, 255, 255, 0.16)',
  /** Strong orange: the stages of a fast. */
  C33: '#FF6C2D',
  /** The faint grey behind a picture. */
  C34: 'rgba(0, 0, 0, 0.08)',
  /** Pale green behind what went well. */
  C35: 'rgba(228, 243, 227, 1)',
  /** Pale blue behind a card. */
  C36: 'rgba(221, 229, 244, 1)',
  /** Blue: water. */
  C37: 'rgba(76, 133, 255, 1)',
  /** Pale green behind a badge. */
  C38: 'rgba(222, 239, 220, 1)',
  /** Dark green text on pale green. */
  C39: 'rgba(0, 132, 42, 1)',
  /** Dark blue text on pale blue. */
  C40: 'rgba(52, 90, 173, 1)',
  /** Red: errors and invalid fields, protein on cards. */
  C41: 'rgba(237, 87, 64, 1)',
  /** A field over a picture. */
  C42: 'rgba(255, 255, 255, 0.8)',
  /** A field at rest. */
  C43: 'rgba(245, 245, 245, 0.24)',
  /** A field with an error. */
  C44: 'rgba(237, 87, 64, 0.08)',
  /** A white border over a picture. */
  C45: 'rgba(255, 255, 255, 0.32)',
  /** A white panel that lets a little through. */
  C46: 'rgba(255, 255, 255, 0.9)',
  /** Violet: what is exclusive. */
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
  /** Carbs on the cards of a meal. */
  C55: '#EA965F',
  /** A pill in which something is loading. */
  C56: '#E1EBEC',
  /** The spinner in that pill. */
  C57: '#498470',
  /** The pale orange of a warning. */
  C58: '#FFE5DB',
  /** The text and icon of a warning. */
  C59: '#FF8543',

  // Backgrounds
  /** The ground of Home. */
  R1_01: '#ECF4F8',
  /** A quiet ground within a card. */
  R1_02: '#F6F7F7',
  /** A quiet ground of a control. */
  R1_03: '#F6F7F7',
  /** Cards on Home. */
  R1_04: '#FFFFFF',
  /** Tracks and empty places. */
  R1_05: '#F1F2F2',

  // Texts, in falling emphasis
  /** Titles and figures. */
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
  /** The dark control. */
  R3_01: '#0C0D0E',
  /** The white control. */
  R3_02: '#FFFFFF',

  // Shadows and icons
  /** Icons and shadows. */
  R4_01: '#0C0D0E',
  /** Quiet icons. */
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
  /** Fiber. */
  R5_04: '#8D6BD8',
  /** Sugar. */
  R5_05: '#E66F9E',
  /** Sodium. */
  R5_06: '#F2C84B',

  // States: red, green, orange, yellow, blue
  /** Over the goal, protein. */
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
