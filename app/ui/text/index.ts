export { DishName } from './DishName';
export { FitText } from './FitText';
export { HyphenatedText } from './HyphenatedText';
export { ReanimatedText } from './ReanimatedText/ReanimatedText';
export { RichText } from './RichText/RichText';
export { stripTags } from './RichText/parseTags';
export { AutoSizeText } from './AutoSizeText';
export { UnscaledTextContext, useIsLargeText, useFontScale } from './useFontScale';
export { useAutoSizeStyle } from './useAutoSizeStyle';
