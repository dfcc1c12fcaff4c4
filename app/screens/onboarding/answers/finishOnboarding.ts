import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { DietType } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingGender,
  OnboardingUnits,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';
import { Actions } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { type UserProperties } from '@/app/state/userProperties/types';
import { applyOnboardingDataToStore } from './applyOnboardingDataToStore';
import { getInitialOnboardingData } from './defaults';
import { type OnboardingData } from './OnboardingData';

export function finishOnboarding(answers: OnboardingData, profile?: Partial<UserProperties>) {
  applyOnboardingDataToStore(answers, profile);
  store.dispatch(Actions.Root.update(Root.app));
  AnalyticsEvents.Onboarding.completeOnboarding();
}

/** For developers who skip the questionnaire. */
export const getSampleAnswers = (): OnboardingData => ({
  ...getInitialOnboardingData(),
  units: OnboardingUnits.metric,
  gender: OnboardingGender.male,
  birthYear: 1995,
  height: 180,
  weight: 80,
  targetWeight: 70,
  activityLevel: OnboardingActivityLevel.active,
  workouts: OnboardingWorkouts.sometimes,
  speed: 0.5,
  dietType: DietType.balanced,
  weekends: OnboardingWeekends.saturdaysSundays,
});
