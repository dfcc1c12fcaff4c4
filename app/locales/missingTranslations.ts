import { type locales } from './index';
import { type TranslationFiles } from './translationFiles';

type Missing<Texts, English> = {
  [Key in keyof English & (string | number)]: Key extends keyof Texts
    ? English[Key] extends string
      ? Texts[Key] extends string
        ? never
        : `${Key}`
      : `${Key}.${Missing<Texts[Key], English[Key]>}`
    : `${Key}`;
}[keyof English & (string | number)];

type Loaded<Code extends keyof typeof locales> = Awaited<ReturnType<(typeof locales)[Code]>>;

type None<Nothing extends never> = Nothing;

/** Type error that lists missing translations. */
export type MissingTranslations = None<
  {
    [
      Code in keyof typeof locales
    ]: `${Code} lacks ${Missing<Loaded<Code>['parts'], TranslationFiles>}`;
  }[keyof typeof locales]
>;
