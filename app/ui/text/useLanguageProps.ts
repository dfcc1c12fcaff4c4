import { type ViewProps } from 'react-native';

/** Sets the language of a label for screen readers. TalkBack detects it itself. */
export const useLanguageProps =
  () =>
  (language?: string): ViewProps => ({
    accessibilityLanguage: language,
  });
