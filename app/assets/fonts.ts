/** Font files by the names that `Typography` uses. Inter and Nunito replace SF Pro. */
export const fonts = {
  'SFProText-Regular': require('./fonts/Inter-Regular.ttf') as number,
  'SFProText-Medium': require('./fonts/Inter-Medium.ttf') as number,
  'SFProText-Semibold': require('./fonts/Inter-Semibold.ttf') as number,
  'SFProText-Bold': require('./fonts/Inter-Bold.ttf') as number,
  'SFProText-HeavyItalic': require('./fonts/Nunito-HeavyItalic.ttf') as number,
  'SFProDisplay-Regular': require('./fonts/Inter-Regular.ttf') as number,
  'SFProDisplay-Semibold': require('./fonts/Inter-Semibold.ttf') as number,
  'SFProDisplay-Bold': require('./fonts/Inter-Bold.ttf') as number,
  'SFProDisplay-Heavy': require('./fonts/Nunito-Heavy.ttf') as number,
  'SFProDisplay-Black': require('./fonts/Nunito-Black.ttf') as number,
  'SFProRounded-Regular': require('./fonts/Nunito-Regular.ttf') as number,
  'SFProRounded-Medium': require('./fonts/Nunito-Medium.ttf') as number,
  'SFProRounded-Semibold': require('./fonts/Nunito-Semibold.ttf') as number,
  'SFProRounded-Bold': require('./fonts/Nunito-Bold.ttf') as number,
  'SFProRounded-Black': require('./fonts/Nunito-Black.ttf') as number,
};
