import type { TranslationFiles } from './translationFiles';

/** Combines the files of a language into the object that i18next uses. */
export function buildTranslations(parts: TranslationFiles) {
  return {
    ...parts.commonTexts,
    ...parts.onboardingTexts,
    ...parts.shortOnboardingTexts,
    ...parts.settingsTexts,
    ...parts.mealTexts,
    ...parts.homeTexts,
    ...parts.fastingTexts,
    ...parts.planTexts,
    mealPlanCatalog: parts.mealPlanCatalog,
    gptNotifications: parts.gptNotifications,
    stories: parts.stories,
    timecodes: parts.timecodes,
    accessibility: parts.accessibility,
    ...parts.signInTexts,
  };
}

export type InterfaceTexts = ReturnType<typeof buildTranslations>;

type Paths<Tree> = {
  [Key in keyof Tree & (string | number)]: Tree[Key] extends string
    ? `${Key}`
    : `${Key}.${Paths<Tree[Key]>}`;
}[keyof Tree & (string | number)];

/** Path of a translation, e.g. `settings.calorieGoal.alert.title`. */
export type TextKey = Paths<InterfaceTexts>;
