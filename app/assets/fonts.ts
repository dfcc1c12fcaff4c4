/** The faces for `loadAsync` of expo-font, under the names that the typography table uses. */
export const fonts = {
  'SFProText-Regular': require('./fonts/Inter-Regular.ttf'),
  'SFProText-Medium': require('./fonts/Inter-Medium.ttf'),
  'SFProText-Semibold': require('./fonts/Inter-Semibold.ttf'),
  'SFProText-Bold': require('./fonts/Inter-Bold.ttf'),
  'SFProText-HeavyItalic': require('./fonts/Nunito-HeavyItalic.ttf'),
  'SFProDisplay-Regular': require('./fonts/Inter-Regular.ttf'),
  'SFProDisplay-Semibold': require('./fonts/Inter-Semibold.ttf'),
  'SFProDisplay-Bold': require('./fonts/Inter-Bold.ttf'),
  'SFProDisplay-Heavy': require('./fonts/Nunito-Heavy.ttf'),
  'SFProDisplay-Black': require('./fonts/Nunito-Black.ttf'),
  'SFProRounded-Regular': require('./fonts/Nunito-Regular.ttf'),
  'SFProRounded-Medium': require('./fonts/Nunito-Medium.ttf'),
  'SFProRounded-Semibold': require('./fonts/Nunito-Semibold.ttf'),
  'SFProRounded-Bold': require('./fonts/Nunito-Bold.ttf'),
  'SFProRounded-Black': require('./fonts/Nunito-Black.ttf'),
};
