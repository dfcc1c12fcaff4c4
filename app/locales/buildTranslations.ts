import type { TranslationFiles } from './translationFiles';

/** One language's table: what its parts say, under the keys that screens ask for. */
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

/** Every text of one language. */
export type InterfaceTexts = ReturnType<typeof buildTranslations>;

type Paths<Tree> = {
  [Key in keyof Tree & (string | number)]: Tree[Key] extends string
    ? `${Key}`
    : `${Key}.${Paths<Tree[Key]>}`;
}[keyof Tree & (string | number)];

/** The dotted path of a text, as in `settings.calorieGoal.alert.title`. */
export type TextKey = Paths<InterfaceTexts>;
