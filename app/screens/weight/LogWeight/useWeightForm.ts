import { useEffect, useState } from 'react';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { toDayKey } from '@/app/state/dates';
import { Selectors } from '@/app/state/redux';
import { store, useAppSelector } from '@/app/state/store';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { useDraft } from '@/app/ui/navigation/useDraft';
import { type PendingPhoto } from './useChoosePhoto';

const FIRST_WEIGHT = 70;

type LogWeightParams = NonNullable<
  ScreenProps<typeof NavigatorScreens.LogWeight>['route']['params']
>;

/**
 * What the person weighs in on: a day, its weight and its photo. A day has one entry, so its weight
 * and its photo are shown until the person has changed them, whatever day is chosen.
 */
export function useWeightForm({ weightId, resumed }: LogWeightParams) {
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const [chosenDay, setChosenDay] = useState(resumed?.day ?? weightId);
  // Kept in kilograms: another tab may change the unit meanwhile.
  const [kilograms, setKilograms] = useState(resumed?.kilograms);
  const [photo, setPhoto] = useState(resumed?.photo);
  const [coming, setComing] = useState<PendingPhoto>();
  const [latest] = useState(() => Selectors.Weights.selectCurrentWeight(store.getState()));

  function getFormValues(today: string) {
    const day = chosenDay ?? today;
    const entry = Selectors.Weights.selectById(store.getState(), day);
    return {
      day,
      /** What that day holds already. */
      entry,
      kilograms: kilograms ?? entry?.value ?? latest?.value ?? FIRST_WEIGHT,
      photo: photo === undefined ? entry?.imgPath : (photo ?? undefined),
    };
  }

  function changePhoto(path: string | null) {
    setComing(undefined);
    setPhoto(path);
  }

  useEffect(() => {
    let isWanted = true;
    void coming?.stored.then(path => isWanted && changePhoto(path));
    return () => {
      isWanted = false;
    };
  }, [coming]);

  const hasNewPhoto = photo !== undefined || !!coming;
  const isTouched = kilograms !== undefined || hasNewPhoto;
  const begun = isTouched
    ? ({ weightId, resumed: { day: chosenDay, kilograms, photo } } satisfies LogWeightParams)
    : undefined;
  useDraft('weighing', begun, 'changes');

  const today = useTodayDate();
  const weighing = getFormValues(today);

  return {
    ...weighing,
    isMetric,
    /** As it stands at the moment: an untouched date is the day of saving. */
    getFormValues: () => getFormValues(toDayKey()),
    /** What the wheel shows, in the person's unit. */
    displayWeight: WeightUtils.getNumber(weighing.kilograms, isMetric),
    coming,
    hasNewPhoto,
    /** What leaving would lose. */
    isChanged: kilograms !== undefined || !!photo || !!coming,
    setDay: setChosenDay,
    setWeight: (weight: number) => setKilograms(WeightUtils.weightToStore(weight, isMetric)),
    setPhoto: changePhoto,
    setComing,
  };
}
