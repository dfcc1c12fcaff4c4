import dayjs from 'dayjs';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { DATE_TIME_STRING_FORMAT } from '@/app/state/meals/types';
import { type BaseModalHandle } from '@/app/ui/sheets';
import { DateTimePicker } from './DateTimePicker';

const MONTHS_BACK = 3;

/** Asks in a `BaseModal` when a meal was eaten. */
export function useMealTimePrompt() {
  const { t } = useTranslation();
  const modal = useRef<BaseModalHandle>(null);
  const title = t('meal.whenDidYouEat');

  /** Starts at `mealTime` or the current time. Resolves to `undefined` if the user cancels. */
  async function promptMealTime(mealTime?: string): Promise<string | undefined> {
    const now = new Date();
    const eatenAt = dayjs(mealTime);
    const initialDate = eatenAt.isValid() && !eatenAt.isAfter(now) ? eatenAt.toDate() : now;
    const earliest = dayjs(now).subtract(MONTHS_BACK, 'month').toDate();
    let picked = mealTime;

    const isConfirmed = await modal.current?.confirm({
      title,
      children: (
        <DateTimePicker
          accessibilityLabel={title}
          // Extends the range to the date of an older meal.
          minDate={initialDate < earliest ? initialDate : earliest}
          maxDate={now}
          initialDate={initialDate}
          onSelected={date => {
            picked = dayjs(date).format(DATE_TIME_STRING_FORMAT);
          }}
        />
      ),
      confirmTitle: t('done'),
    });
    return isConfirmed ? (picked ?? dayjs().format(DATE_TIME_STRING_FORMAT)) : undefined;
  }

  return { modal, promptMealTime };
}
