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

const DEFAULT_WEIGHT_KG = 70;

type LogWeightParams = NonNullable<
  ScreenProps<typeof NavigatorScreens.LogWeight>['route']['params']
>;

/** Weight and photo default to those of the selected day until the user changes them. */
export function useWeightForm({ weightId, resumed }: LogWeightParams) {
  const { isMetric } = useAppSelector(Selectors.UserProperties.getState);
  const [selectedDay, setSelectedDay] = useState(resumed?.day ?? weightId);
  // In kilograms, since the unit can be changed in another browser tab.
  const [kilograms, setKilograms] = useState(resumed?.kilograms);
  // `null` if the photo was removed, undefined if it is unchanged.
  const [photo, setPhoto] = useState(resumed?.photo);
  const [pendingPhoto, setPendingPhoto] = useState<PendingPhoto>();
  const [latestEntry] = useState(() =>
    Selectors.Weights.selectCurrentWeight(store.getState(), toDayKey()),
  );

  function getFormValues(today: string) {
    const day = selectedDay ?? today;
    const entry = Selectors.Weights.selectById(store.getState(), day);
    return {
      day,
      /** The existing entry of that day. */
      entry,
      kilograms: kilograms ?? entry?.value ?? latestEntry?.value ?? DEFAULT_WEIGHT_KG,
      photo: photo === undefined ? entry?.imgPath : (photo ?? undefined),
    };
  }

  function changePhoto(path: string | null) {
    setPendingPhoto(undefined);
    setPhoto(path);
  }

  useEffect(() => {
    let isCurrent = true;
    void pendingPhoto?.storedPath.then(path => isCurrent && changePhoto(path));
    return () => {
      isCurrent = false;
    };
  }, [pendingPhoto]);

  const isPhotoChanged = photo !== undefined || !!pendingPhoto;
  const hasDraft = kilograms !== undefined || isPhotoChanged;
  const draft = hasDraft
    ? ({ weightId, resumed: { day: selectedDay, kilograms, photo } } satisfies LogWeightParams)
    : undefined;
  useDraft('weighing', draft, 'changes');

  const today = useTodayDate();
  const formValues = getFormValues(today);

  return {
    ...formValues,
    isMetric,
    /** Evaluated when called: without a selected date, the entry is saved for the current day. */
    getFormValues: () => getFormValues(toDayKey()),
    /** In the user's unit. */
    displayWeight: WeightUtils.toDisplayWeight(formValues.kilograms, isMetric),
    pendingPhoto,
    isPhotoChanged,
    /** Whether closing an existing entry needs confirmation. Not if only its photo was removed. */
    isChanged: kilograms !== undefined || !!photo || !!pendingPhoto,
    setDay: setSelectedDay,
    setWeight: (weight: number) => setKilograms(WeightUtils.toKilograms(weight, isMetric)),
    setPhoto: changePhoto,
    setPendingPhoto,
  };
}
