/** The same faces as on phones, packed for the browser. */
export const fonts = {
  'SFProText-Regular': require('./fonts/Inter-Regular.woff2'),
  'SFProText-Medium': require('./fonts/Inter-Medium.woff2'),
  'SFProText-Semibold': require('./fonts/Inter-Semibold.woff2'),
  'SFProText-Bold': require('./fonts/Inter-Bold.woff2'),
  'SFProText-HeavyItalic': require('./fonts/Nunito-HeavyItalic.woff2'),
  'SFProDisplay-Regular': require('./fonts/Inter-Regular.woff2'),
  'SFProDisplay-Semibold': require('./fonts/Inter-Semibold.woff2'),
  'SFProDisplay-Bold': require('./fonts/Inter-Bold.woff2'),
  'SFProDisplay-Heavy': require('./fonts/Nunito-Heavy.woff2'),
  'SFProDisplay-Black': require('./fonts/Nunito-Black.woff2'),
  'SFProRounded-Regular': require('./fonts/Nunito-Regular.woff2'),
  'SFProRounded-Medium': require('./fonts/Nunito-Medium.woff2'),
  'SFProRounded-Semibold': require('./fonts/Nunito-Semibold.woff2'),
  'SFProRounded-Bold': require('./fonts/Nunito-Bold.woff2'),
  'SFProRounded-Black': require('./fonts/Nunito-Black.woff2'),
};
