import { useState } from 'react';
import { type WeightEntry } from '@/app/state/body/types';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { toDayKey } from '@/app/state/dates';
import { Selectors } from '@/app/state/redux';
import { store, useAppSelector } from '@/app/state/store';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';

const FIRST_WEIGHT = 70;

interface Weighing {
  day: string;
  /** What that day holds already. */
  entry?: WeightEntry;
  kilograms: number;
  photo?: string;
}

/**
 * What the person weighs in on: a day, its weight and its photo. A day has one entry, so its weight
 * and its photo are shown until the person has changed them, whatever day is chosen.
 */
export function useWeighing(weightId: string | undefined) {
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const [chosenDay, setChosenDay] = useState(weightId);
  /** In the person's unit. */
  const [weight, setWeight] = useState<number>();
  const [photo, setPhoto] = useState<string | null>();
  const [latest] = useState(() => Selectors.Weights.selectCurrentWeight(store.getState()));

  function readWeighing(today: string): Weighing {
    const weighingDay = chosenDay ?? today;
    const entry = Selectors.Weights.selectById(store.getState(), weighingDay);
    return {
      day: weighingDay,
      entry,
      kilograms:
        weight === undefined
          ? (entry?.value ?? latest?.value ?? FIRST_WEIGHT)
          : WeightUtils.weightToStore(weight, isMetric),
      photo: photo === undefined ? entry?.imgPath : (photo ?? undefined),
    };
  }

  const today = useTodayDate();
  const weighing = readWeighing(today);

  return {
    ...weighing,
    isMetric,
    /** As it stands at the moment: an untouched date is the day of saving. */
    readWeighing: () => readWeighing(toDayKey()),
    /** What the wheel shows, in the person's unit. */
    reading: weight ?? WeightUtils.weightToConvert(weighing.kilograms, isMetric),
    hasNewPhoto: photo !== undefined,
    /** What leaving would lose. */
    isChanged: weight !== undefined || !!photo,
    setDay: setChosenDay,
    setWeight,
    setPhoto,
  };
}
