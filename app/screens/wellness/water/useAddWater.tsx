import { useRef } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsWaterAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { VolumeUtils } from '@/app/state/body/VolumeUtils';
import { getDateTimeForDate, toDayKey } from '@/app/state/dates';
import { convertUnits } from '@/app/state/formulas/convertUnits';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { ITEM_HEIGHT, NumericPicker } from '@/app/ui/pickers';
import { type BaseModalHandle } from '@/app/ui/sheets';
import { useToast } from '@/app/ui/toasts';

const MILLILITERS = { minValue: 50, maxValue: 1000, step: 50, initialValue: 250 };
const FLUID_OUNCES = { minValue: 1, maxValue: 34, step: 1, initialValue: 8 };

export function useAddWater(day: string) {
  const { t } = useTranslation();
  const { showSuccess } = useToast();
  const dispatch = useAppDispatch();
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const modal = useRef<BaseModalHandle>(null);

  function save(amount: number, date: string) {
    // Not rounded, so that it converts back to the same number of ounces.
    const volume = isMetric ? amount : convertUnits(amount, 'fl-oz', 'ml');
    const waterItem = { datetime: getDateTimeForDate(date), volume };
    dispatch(Actions.Water.addWater({ date, waterItem }));
    showSuccess(t('wellness.waterIntake.waterEntrySaved'));
    AnalyticsEvents.Wellness.Water.action(AnalyticsWaterAction.add);
  }

  async function addWater() {
    const pickerRange = isMetric ? MILLILITERS : FLUID_OUNCES;
    const isForToday = day === toDayKey();
    let amount = pickerRange.initialValue;

    Haptics.tap();
    const isConfirmed = await modal.current?.confirm({
      title: t('wellness.waterIntake.modal.title'),
      description: t('wellness.waterIntake.modal.description'),
      children: (
        <NumericPicker
          accessibilityLabel={t('wellness.waterIntake.water')}
          {...pickerRange}
          description={VolumeUtils.getUnit(t, isMetric)}
          onSelected={value => {
            amount = value;
          }}
          style={{ maxHeight: 5 * ITEM_HEIGHT }}
        />
      ),
      confirmTitle: t('save'),
    });
    // The day may have changed while the dialog was open.
    if (isConfirmed) save(amount, isForToday ? toDayKey() : day);
  }

  return { modal, addWater };
}
