import dayjs from 'dayjs';
import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { toDayKey } from '@/app/state/dates';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { DatePicker } from '@/app/ui/pickers';
import { type BaseModalHandle } from '@/app/ui/sheets';

const YEARS_BACK = 50;

export function useChooseDay(day: string, onChange: (day: string) => void) {
  const { t } = useTranslation();
  const modal = useRef<BaseModalHandle>(null);

  async function chooseDay() {
    Haptics.tap();
    let selectedDay = day;
    const isChosen = await modal.current?.confirm({
      title: t('selectYourWeighInDate'),
      description: t('whenDidYouStepOnTheScale'),
      children: (
        <DatePicker
          accessibilityLabel={t('selectYourWeighInDate')}
          minDay={toDayKey(dayjs().subtract(YEARS_BACK, 'year'))}
          maxDay={toDayKey()}
          initialDay={day}
          onSelected={selected => {
            selectedDay = selected;
          }}
        />
      ),
      confirmTitle: t('save'),
    });
    if (isChosen) onChange(selectedDay);
  }

  return { modal, chooseDay };
}
