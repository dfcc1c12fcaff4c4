import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsWeightAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { Actions } from '@/app/state/redux';
import { store } from '@/app/state/store';
import { offerSaferGoal } from '@/app/ui/alerts/SaferGoalDialog';
import { ToastMode, useToast } from '@/app/ui/toasts';
import { useDeleteWeight } from '../useDeleteWeight';
import { storePhoto } from './storePhoto';
import { type useWeightForm } from './useWeightForm';

/** Save, delete and close actions of the weight sheet. Each of them closes it. */
export function useWeightFormActions(
  weightId: string | undefined,
  {
    photo,
    pendingPhoto,
    isChanged,
    isPhotoChanged,
    getFormValues,
  }: ReturnType<typeof useWeightForm>,
) {
  const { t } = useTranslation();
  const { toast, showSuccess } = useToast();
  const navigation = useNavigation();
  const deleteWeight = useDeleteWeight();
  const wasSaved = useRef(false);
  const [isSaving, setSaving] = useState(false);

  /** Go back only while this screen is focused; otherwise another screen would be popped. */
  const goBack = () => navigation.isFocused() && navigation.goBack();

  async function save() {
    if (wasSaved.current) return;
    wasSaved.current = true;
    setSaving(true);
    const { day, kilograms, entry, photo: currentPhoto } = getFormValues();
    const selectedPhoto = pendingPhoto ? await pendingPhoto.storedPath : currentPhoto;
    const stored = await storePhoto(selectedPhoto, entry);
    const isPhotoLost = isPhotoChanged && stored === undefined;
    if (isPhotoLost) toast({ message: t('errorSavingPhoto'), mode: ToastMode.error });
    else showSuccess(t('measurementSaved'));
    const action = weightId ? AnalyticsWeightAction.editLog : AnalyticsWeightAction.addLog;
    AnalyticsEvents.Weight.action(action, { withPhoto: !!selectedPhoto });
    const { imgPath, imgThumbPath } = { ...entry, ...stored };
    store.dispatch(
      Actions.Weights.upsertOne({ date: day, value: kilograms, imgPath, imgThumbPath }),
    );
    goBack();
    offerSaferGoal();
  }

  function remove() {
    if (!weightId) return;
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.deleteLog, {
      withPhoto: !!photo,
      from: 'detail',
    });
    deleteWeight(weightId);
    goBack();
  }

  function confirmDelete() {
    const { entry: initialEntry } = getFormValues();
    showAlert(t('deleteMeasurement'), t('areYouSureYouWantToDeleteThisMeasurement'), [
      { text: t('cancel'), style: 'cancel' },
      {
        text: t('delete'),
        style: 'destructive',
        onPress() {
          const { entry } = getFormValues();
          // Keep a weight that another browser tab changed while the alert was open.
          if (entry && entry.value !== initialEntry?.value) return;
          remove();
        },
      },
    ]);
  }

  return {
    save,
    isSaving,
    confirmDelete,
    close() {
      if (!weightId || !isChanged) return goBack();
      showAlert(t('discardChanges'), t('areYouSureYouWantToDiscardChanges'), [
        { text: t('cancel'), style: 'cancel' },
        { text: t('discard'), style: 'destructive', onPress: goBack },
      ]);
    },
  };
}
