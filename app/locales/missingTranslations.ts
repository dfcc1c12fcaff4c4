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

type ExpectNever<Value extends never> = Value;

/** If translations are missing, this is a type error that lists them. */
export type MissingTranslations = ExpectNever<
  {
    [
      Code in keyof typeof locales
    ]: `${Code} lacks ${Missing<Loaded<Code>['parts'], TranslationFiles>}`;
  }[keyof typeof locales]
>;
