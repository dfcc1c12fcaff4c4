import 'i18next';
import { type TextKey } from './buildTranslations';

declare module 'i18next' {
  interface CustomTypeOptions {
    // Flat keys, since the paths that i18next infers don't include array indices.
    resources: { translation: Record<TextKey, string> };
    keySeparator: false;
    nsSeparator: false;
  }
}
