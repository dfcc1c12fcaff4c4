import dayjs from 'dayjs';
import { NutritionCalculator } from '@/app/state/formulas/NutritionCalculator';
import { DATE_STRING_FORMAT, DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { Root } from '@/app/state/root';
import { store } from '@/app/state/store';
import { DietType, UsageTarget } from '@/app/state/userProperties/enums';
import {
  OnboardingActivityLevel,
  OnboardingWeekends,
  OnboardingWorkouts,
} from '@/app/state/userProperties/onboardingAnswers';

const AGE = 30;

/** Stores answers that fit most people, all of which the settings can change, and opens the app. */
export function startWithUsualAnswers() {
  const now = dayjs();
  const timeAt = (hour: number) => now.startOf('day').hour(hour).format(DATE_TIME_STRING_FORMAT);
  const answers = {
    birthYear: now.year() - AGE,
    height: 170,
    weight: 70,
    activityLevel: OnboardingActivityLevel.lowActive,
    workouts: OnboardingWorkouts.sometimes,
    speed: 0.5,
    dietType: DietType.balanced,
    usageTarget: UsageTarget.maintainCurrentWeight,
  };

  store.dispatch(
    Actions.UserProperties.update({
      ...answers,
      targetWeight: answers.weight,
      calorieNorm: NutritionCalculator.getCalculatedMacros(answers).dci,
      weekends: OnboardingWeekends.noIdRatherNot,
      firstMealTime: timeAt(9),
      lastMealTime: timeAt(19),
      completeOnboardingDate: now.format(DATE_TIME_STRING_FORMAT),
    }),
  );
  store.dispatch(
    Actions.Weights.upsertOne({ date: now.format(DATE_STRING_FORMAT), value: answers.weight }),
  );
  store.dispatch(Actions.Root.update(Root.app));
}
