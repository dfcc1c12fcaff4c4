import { withAlpha } from './colors';
import { type themes } from './themes';

type Slots = Record<keyof typeof themes.light, string>;

/** Semantic colours. Use these instead of the palette's slots. */
export const createSemanticColors = (slots: Slots) => ({
  // Text. Hard-coded colours are darker than the palette's, to be legible on light backgrounds.
  text: slots.C3,
  /** Titles and numbers on the home screen. */
  textStrong: slots.R2_01,
  /** Descriptions, labels, units and hints. */
  textSecondary: withAlpha(slots.C3, 0.66),
  /** Links, and the current weight. */
  textAccent: '#4D5CCB',
  textSuccess: '#297521',
  /** Destructive actions, errors and exceeded goals. */
  textDanger: '#C12D18',
  /** Highlighted words, warnings and editable values. */
  textHighlight: '#AA4800',
  textWater: slots.C40,
  /** Dietary tags. */
  textTag: '#33705C',
  /** Text on dark fills and images. Use `text` on amber, green and red fills. */
  onDark: slots.C9,

  /** Cards, sheets, rows and white pages. */
  card: slots.C2,
  /** Grey pages, and controls on white. */
  background: slots.C1,
  backgroundHome: slots.R1_02,
  /** Top of the home screen's background gradient. */
  sky: slots.R1_01,
  field: slots.C43,
  fieldInvalid: slots.C44,

  border: slots.C11,
  /** Grey controls and empty progress tracks. */
  fill: slots.C6,
  /** Empty progress tracks on the home screen, and the selected tab. */
  track: slots.R1_05,
  /** Decorative icons. */
  decorative: slots.R4_02,
  /** Chevrons, handles and disabled icons. */
  muted: slots.C7,

  /** Dark controls and selected items. */
  dark: slots.C4,
  /** Dark controls on the home screen. */
  darkStrong: slots.R3_01,
  /** Toasts and dark pages. */
  darkSoft: slots.C28,
  /** Background of images, videos and the camera. */
  black: slots.C8,
  backdrop: slots.C27,
  /** Controls over a video. */
  glass: slots.C22,
  shadow: slots.R4_01,

  /** Selected items and the weight chart's line. */
  accent: slots.C12,
  success: slots.C10,
  successLight: slots.C35,
  /** Destructive actions and goal lines. */
  danger: slots.C14,
  error: slots.C41,
  /** Fasts, eaten calories, the current day and selected items. */
  brand: slots.C15,
  brandPale: slots.C16,
  /** Late stages of a fast. */
  brandStrong: slots.C33,
  highlight: slots.C18,
  water: slots.C37,
  gift: slots.C47,
  tag: slots.C56,
  tagWarning: slots.C58,

  // Nutrients
  carbs: slots.C55,
  protein: slots.C41,
  proteinHome: slots.R6_01,
  fat: slots.C10,
  fiber: slots.R5_04,
  sugar: slots.R5_05,
  sodium: slots.R5_06,
  chartCarbs: slots.C23,
  chartProtein: slots.C24,
  chartFat: slots.C25,
});

export type Colors = ReturnType<typeof createSemanticColors>;
