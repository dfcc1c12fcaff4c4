export { DishName } from './DishName';
export { FitText } from './FitText';
export { LongText } from './LongText';
export { ReanimatedText } from './ReanimatedText/ReanimatedText';
export { RichText } from './RichText/RichText';
export { withoutTags } from './RichText/runs';
export { SizedText } from './SizedText';
export { UnscaledTexts, useIsLargeText, useTextScale } from './useTextScale';
export { useTextSize } from './useTextSize';
