/** The same fonts as in `fonts.ts`, compressed for browsers. */
export const fonts = {
  'SFProText-Regular': require('./fonts/Inter-Regular.woff2') as number,
  'SFProText-Medium': require('./fonts/Inter-Medium.woff2') as number,
  'SFProText-Semibold': require('./fonts/Inter-Semibold.woff2') as number,
  'SFProText-Bold': require('./fonts/Inter-Bold.woff2') as number,
  'SFProText-HeavyItalic': require('./fonts/Nunito-HeavyItalic.woff2') as number,
  'SFProDisplay-Regular': require('./fonts/Inter-Regular.woff2') as number,
  'SFProDisplay-Semibold': require('./fonts/Inter-Semibold.woff2') as number,
  'SFProDisplay-Bold': require('./fonts/Inter-Bold.woff2') as number,
  'SFProDisplay-Heavy': require('./fonts/Nunito-Heavy.woff2') as number,
  'SFProDisplay-Black': require('./fonts/Nunito-Black.woff2') as number,
  'SFProRounded-Regular': require('./fonts/Nunito-Regular.woff2') as number,
  'SFProRounded-Medium': require('./fonts/Nunito-Medium.woff2') as number,
  'SFProRounded-Semibold': require('./fonts/Nunito-Semibold.woff2') as number,
  'SFProRounded-Bold': require('./fonts/Nunito-Bold.woff2') as number,
  'SFProRounded-Black': require('./fonts/Nunito-Black.woff2') as number,
};
