import { type Ref, useImperativeHandle } from 'react';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { logMeal } from '@/app/state/meals/logMeal';
import { type MealRecord } from '@/app/state/meals/types';
import { useMealTimePrompt } from '@/app/ui/pickers';
import { BaseModal } from '@/app/ui/sheets';

export interface LogAgainTimeModalHandle {
  open: (meal: MealRecord) => Promise<void>;
}

/** Lets the user choose a time, and logs a copy of the meal. */
export function LogAgainTimeModal({ ref }: { ref: Ref<LogAgainTimeModalHandle> }) {
  const { modal, promptMealTime } = useMealTimePrompt();

  useImperativeHandle(ref, () => ({
    async open(loggedMeal) {
      const datetime = await promptMealTime();
      if (!datetime) return;
      const meal = { ...loggedMeal, datetime };
      AnalyticsEvents.Meal.addFromHistory({ meal, trigger: 'daily log' });
      logMeal(meal);
    },
  }));

  return <BaseModal ref={modal} />;
}
