import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsWeightAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { ToastMode, useToast } from '@/app/ui/toasts';
import { useDeleteWeight } from '../useDeleteWeight';
import { storePhoto } from './storePhoto';
import { type useWeightForm } from './useWeightForm';

/** What the sheet's buttons do with a weighing; each leaves the sheet. */
export function useWeighingActions(
  weightId: string | undefined,
  { photo, coming, isChanged, hasNewPhoto, getFormValues }: ReturnType<typeof useWeightForm>,
) {
  const { t } = useTranslation();
  const { toast, showSuccess } = useToast();
  const navigation = useNavigation();
  const deleteWeight = useDeleteWeight();
  const wasSaved = useRef(false);
  const [isSaving, setSaving] = useState(false);

  /** Whoever has left meanwhile would otherwise lose the screen that is in front now. */
  const leave = () => navigation.isFocused() && navigation.goBack();

  async function save() {
    if (wasSaved.current) return;
    wasSaved.current = true;
    setSaving(true);
    const { day, kilograms, entry, photo: last } = getFormValues();
    const chosen = coming ? await coming.stored : last;
    const stored = await storePhoto(chosen, entry);
    const isPhotoLost = hasNewPhoto && stored === undefined;
    if (isPhotoLost) toast({ message: t('errorSavingPhoto'), mode: ToastMode.error });
    else showSuccess(t('measurementSaved'));
    const action = weightId ? AnalyticsWeightAction.editLog : AnalyticsWeightAction.addLog;
    AnalyticsEvents.Weight.action(action, { withPhoto: !!chosen });
    const { imgPath, imgThumbPath } = { ...entry, ...stored };
    store.dispatch(
      Actions.Weights.upsertOne({ date: day, value: kilograms, imgPath, imgThumbPath }),
    );
    leave();
  }

  function remove() {
    if (!weightId) return;
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.deleteLog, {
      withPhoto: !!photo,
      from: 'detail',
    });
    deleteWeight(weightId);
    leave();
  }

  function askToDelete() {
    const { entry: asked } = getFormValues();
    showAlert(t('deleteMeasurement'), t('areYouSureYouWantToDeleteThisMeasurement'), [
      { text: t('cancel'), style: 'cancel' },
      {
        text: t('delete'),
        style: 'destructive',
        onPress() {
          const { entry } = getFormValues();
          // Another tab has corrected it meanwhile: the question wasn't about that measurement.
          if (entry && entry.value !== asked?.value) return;
          remove();
        },
      },
    ]);
  }

  return {
    save,
    isSaving,
    askToDelete,
    close() {
      if (!weightId || !isChanged) return leave();
      showAlert(t('discardChanges'), t('areYouSureYouWantToDiscardChanges'), [
        { text: t('cancel'), style: 'cancel' },
        { text: t('discard'), style: 'destructive', onPress: leave },
      ]);
    },
  };
}
