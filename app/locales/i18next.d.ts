import 'i18next';
import { type TextKey } from './buildTranslations';

declare module 'i18next' {
  interface CustomTypeOptions {
    // A flat list of the keys: list members are numbers, which the library's own paths leave out.
    resources: { translation: Record<TextKey, string> };
    keySeparator: false;
    nsSeparator: false;
  }
}
