export enum ThemeName {
  light = 'light',
  dark = 'dark',
}

const light = {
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
  C13: '#222222',
  C14: '#EB482F',
  C15: '#FFB800',
  C16: '#FEF7DD',
  C17: 'rgba(255, 220, 167, 1)',
  C18: '#FF9900',
  C19: 'rgba(255, 153, 0, 0.12)',
  C20: 'rgba(34, 34, 34, 0.04)',
  C21: 'rgba(202, 202, 202, 0.12)',
  C22: 'rgba(202, 202, 202, 0.32)',
  C23: 'rgba(138, 133, 241, 1)',
  C24: 'rgba(255, 130, 186, 1)',
  C25: 'rgba(255, 192, 158, 1)',
  C26: 'rgba(0, 0, 0, 0.24)',
  C27: 'rgba(0, 0, 0, 0.48)',
  C28: '#363636',
  C29: '#222222',
  C30: 'rgba(34, 34, 34, 0.36)',
  C31: 'rgba(255, 255, 255, 0.75)',
  C32: 'rgba(255, 255, 255, 0.16)',
  C33: '#FF6C2D',
  C34: 'rgba(0, 0, 0, 0.08)',
  C35: 'rgba(228, 243, 227, 1)',
  C36: 'rgba(221, 229, 244, 1)',
  C37: 'rgba(76, 133, 255, 1)',
  C38: 'rgba(222, 239, 220, 1)',
  C39: 'rgba(0, 132, 42, 1)',
  C40: 'rgba(52, 90, 173, 1)',
  C41: 'rgba(237, 87, 64, 1)',
  C42: 'rgba(255, 255, 255, 0.8)',
  C43: 'rgba(245, 245, 245, 0.24)',
  C44: 'rgba(237, 87, 64, 0.08)',
  C45: 'rgba(255, 255, 255, 0.32)',
  C46: 'rgba(255, 255, 255, 0.9)',
  C47: '#6F20CF',
  C48: '#F6F3FF',
  C49: 'rgba(89, 183, 79, 0.12)',
  C50: 'rgba(89, 183, 79, 0.08)',
  C51: 'rgba(255, 108, 45, 0.12)',
  C52: 'rgba(255, 108, 45, 0.08)',
  C54: 'rgba(230, 230, 230, 0.64)',
  C55: '#EA965F',
  C56: '#E1EBEC',
  C57: '#498470',
  C58: '#FFE5DB',
  C59: '#FF8543',

  // Backgrounds
  R1_01: '#ECF4F8',
  R1_02: '#F6F7F7',
  R1_03: '#F6F7F7',
  R1_04: '#FFFFFF',
  R1_05: '#F1F2F2',

  // Texts, in falling emphasis
  R2_01: '#0C0D0E',
  R2_02: 'rgba(12, 13, 14, 0.4)',
  R2_03: 'rgba(12, 13, 14, 0.32)',
  R2_04: 'rgba(12, 13, 14, 0.24)',
  R2_05: '#FFFFFF',

  // Fills of dark and white controls
  R3_01: '#0C0D0E',
  R3_02: '#FFFFFF',

  // Shadows and icons
  R4_01: '#0C0D0E',
  R4_02: 'rgba(12, 13, 14, 0.32)',
  R4_03: 'rgba(12, 13, 14, 0.24)',
  R4_04: '#FFFFFF',

  // Categories of charts
  R5_01: '#EB482F',
  R5_02: '#EA965F',
  R5_03: '#59B74F',
  R5_04: '#8D6BD8',
  R5_05: '#E66F9E',
  R5_06: '#F2C84B',

  // States: red, green, orange, yellow, blue
  R6_01: '#EB482F',
  R6_02: '#59B74F',
  R6_03: '#FF9900',
  R6_04: '#FFB800',
  R6_05: '#4C85FF',

  // Borders and dividers
  R7_01: '#0C0D0E',
  R7_02: 'rgba(12, 13, 14, 0.08)',
  R7_03: '#F6F7F7',
  R7_04: 'rgba(255, 255, 255, 0.16)',
};

/** The app's palettes. The dark one has the light one's colours until it gets its own. */
export const themes = { light, dark: { ...light } } satisfies Record<ThemeName, typeof light>;
