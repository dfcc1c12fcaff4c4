import { withAlpha } from './colors';
import { type themes } from './themes';

type Slots = Record<keyof typeof themes.light, string>;

/** What the colours are for. Screens know them by these names alone. */
export const createSemanticColors = (slots: Slots) => ({
  // Texts. On every pale ground they can be read; a test holds them to it. Where the palette has no
  // such colour of their hue, they have a darker shade.
  /** Main text and icons. */
  text: slots.C3,
  /** Titles and figures on Home. */
  textStrong: slots.R2_01,
  /** What comes second: descriptions, labels, units, hints. */
  textSecondary: withAlpha(slots.C3, 0.66),
  /** Links, and the weight on its way. */
  textAccent: '#4D5CCB',
  /** What went well. */
  textSuccess: '#297521',
  /** What deletes, is wrong or over the goal. */
  textDanger: '#C12D18',
  /** Highlighted words, warnings, and values that can be changed. */
  textHighlight: '#AA4800',
  textWater: slots.C40,
  /** What food is to the person. */
  textTag: '#33705C',
  /** White, on dark fills and pictures. Amber, green and red fills take `text`. */
  onDark: slots.C9,

  // Grounds
  /** Cards, sheets, rows, white pages. */
  card: slots.C2,
  /** Grey pages, and controls on white. */
  background: slots.C1,
  backgroundHome: slots.R1_02,
  /** The top of Home, where figures fade into it. */
  sky: slots.R1_01,
  /** A field at rest. */
  field: slots.C43,
  fieldInvalid: slots.C44,

  // Greys
  /** Separators and borders. */
  border: slots.C11,
  /** Grey controls, empty tracks. */
  fill: slots.C6,
  /** Empty tracks on Home, the selected tab. */
  track: slots.R1_05,
  /** Icons that only accompany. */
  quiet: slots.R4_02,
  /** Chevrons, handles, icons of what is off. */
  faint: slots.C7,

  // Dark
  /** Dark controls, and what is selected. */
  dark: slots.C4,
  /** Dark controls on Home. */
  darkStrong: slots.R3_01,
  /** Toasts, dark pages. */
  darkSoft: slots.C28,
  /** Behind pictures, films and the camera. */
  black: slots.C8,
  /** Dims what lies behind. */
  backdrop: slots.C27,
  /** A control over a film. */
  glass: slots.C22,
  shadow: slots.R4_01,

  // Fills and icons with a meaning
  /** The selected one, the weight's line. */
  accent: slots.C12,
  success: slots.C10,
  successLight: slots.C35,
  /** What deletes; goal lines. */
  danger: slots.C14,
  /** Errors and invalid fields. */
  error: slots.C41,
  /** The app's amber: fasts, eaten calories, today, what is chosen. */
  brand: slots.C15,
  brandPale: slots.C16,
  /** The late stages of a fast. */
  brandStrong: slots.C33,
  highlight: slots.C18,
  water: slots.C37,
  /** Presents, and who brings them. */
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
