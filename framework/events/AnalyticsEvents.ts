import { Analytics } from '@/framework/analytics/Analytics';
import * as account from './accountEvents';
import * as habits from './habitEvents';
import * as meals from './mealEvents';
import * as onboarding from './onboardingEvents';

/** All analytics events, grouped by feature: `AnalyticsEvents.Weight.shown()`. */
export const AnalyticsEvents = {
  ...Analytics,
  ...onboarding,
  ...habits,
  ...meals,
  ...account,
};
