import { assembleTexts } from '../assembleTexts';
import { accessibility } from './accessibility';
import { commonTexts } from './commonTexts';
import { fastingTexts } from './fastingTexts';
import { gptNotifications } from './gptNotifications';
import { homeTexts } from './homeTexts';
import { mealPlanCatalog } from './mealPlanCatalog';
import { mealTexts } from './mealTexts';
import { onboardingTexts } from './onboardingTexts';
import { planTexts } from './planTexts';
import { settingsTexts } from './settingsTexts';
import { sharedTexts } from './sharedTexts';
import { shortOnboardingTexts } from './shortOnboardingTexts';
import { signInTexts } from './signInTexts';
import { stories } from './stories';
import { timecodes } from './timecodes';

export default assembleTexts({
  accessibility,
  commonTexts,
  fastingTexts,
  gptNotifications,
  homeTexts,
  mealPlanCatalog,
  mealTexts,
  onboardingTexts,
  planTexts,
  settingsTexts,
  sharedTexts,
  shortOnboardingTexts,
  signInTexts,
  stories,
  timecodes,
});
