import type { accessibility } from './en/accessibility';
import type { commonTexts } from './en/commonTexts';
import type { fastingTexts } from './en/fastingTexts';
import type { gptNotifications } from './en/gptNotifications';
import type { homeTexts } from './en/homeTexts';
import type { mealPlanCatalog } from './en/mealPlanCatalog';
import type { mealTexts } from './en/mealTexts';
import type { onboardingTexts } from './en/onboardingTexts';
import type { planTexts } from './en/planTexts';
import type { settingsTexts } from './en/settingsTexts';
import type { shortOnboardingTexts } from './en/shortOnboardingTexts';
import type { signInTexts } from './en/signInTexts';
import type { stories } from './en/stories';
import type { timecodes } from './en/timecodes';

/** The files of a language. All have the keys of the English ones. */
export interface TranslationFiles {
  commonTexts: typeof commonTexts;
  onboardingTexts: typeof onboardingTexts;
  shortOnboardingTexts: typeof shortOnboardingTexts;
  settingsTexts: typeof settingsTexts;
  mealTexts: typeof mealTexts;
  homeTexts: typeof homeTexts;
  fastingTexts: typeof fastingTexts;
  planTexts: typeof planTexts;
  mealPlanCatalog: typeof mealPlanCatalog;
  gptNotifications: typeof gptNotifications;
  stories: typeof stories;
  timecodes: typeof timecodes;
  accessibility: typeof accessibility;
  signInTexts: typeof signInTexts;
}
