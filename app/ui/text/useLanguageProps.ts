import { type ViewProps } from 'react-native';

/**
 * Returns props that set the language of a label for screen readers. TalkBack detects the language
 * itself.
 */
export const useLanguageProps =
  () =>
  (language?: string): ViewProps => ({
    accessibilityLanguage: language,
  });
