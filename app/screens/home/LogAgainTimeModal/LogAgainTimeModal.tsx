import dayjs from 'dayjs';
import { type Ref, useImperativeHandle, useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { logMeal } from '@/app/state/meals/logMeal';
import { DATE_TIME_STRING_FORMAT, type MealRecord } from '@/app/state/meals/types';
import { DateTimePicker } from '@/app/ui/pickers';
import { BaseModal, type BaseModalHandle } from '@/app/ui/sheets';

const MONTHS_BACK = 3;

export interface LogAgainTimeModalHandle {
  open: (meal: MealRecord) => Promise<void>;
}

/** Asks when a meal was eaten again, and writes a copy of it into that day. */
export function LogAgainTimeModal({ ref }: { ref: Ref<LogAgainTimeModalHandle> }) {
  const { t } = useTranslation();
  const modal = useRef<BaseModalHandle>(null);

  async function open(eaten: MealRecord) {
    const now = new Date();
    // Untouched wheels mean the moment of the press, also when midnight has passed meanwhile.
    let time: Date | undefined;

    const isConfirmed = await modal.current?.ask({
      title: t('meal.whenDidYouEat'),
      children: (
        <DateTimePicker
          accessibilityLabel={t('meal.whenDidYouEat')}
          minDate={dayjs(now).subtract(MONTHS_BACK, 'month').toDate()}
          maxDate={now}
          initialDate={now}
          onSelected={date => {
            time = date;
          }}
        />
      ),
      confirmTitle: t('done'),
    });
    if (!isConfirmed) return;
    const meal = { ...eaten, datetime: dayjs(time).format(DATE_TIME_STRING_FORMAT) };
    AnalyticsEvents.Meal.addFromHistory({ meal, trigger: 'daily log' });
    logMeal(meal);
  }

  useImperativeHandle(ref, () => ({ open }));

  return <BaseModal ref={modal} />;
}
