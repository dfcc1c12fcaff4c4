import { type ViewProps } from 'react-native';

/** Props that let a screen reader pronounce a label in another language; on Android it detects that itself. */
export const useLanguageProps =
  () =>
  (language?: string): ViewProps => ({
    accessibilityLanguage: language,
  });
