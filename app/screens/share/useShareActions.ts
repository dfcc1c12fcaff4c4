import { type RefObject, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { type View } from 'react-native';
import { type AnalyticsShareFrom } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { openAppSettings } from '@/platform/device/appSettings';
import { reportError } from '@/platform/errors/errors';
import { captureImage, saveImage, shareImage } from '@/platform/share/image';
import { type ShareRouteParams } from '@/app/ui/navigation/routeParams';
import { ToastMode, useToast } from '@/app/ui/toasts';
import { getShareContent } from './getShareContent';

export function useShareActions(
  params: ShareRouteParams,
  imageRef: RefObject<View | null>,
  photoLoaded: Promise<void>,
) {
  const { t } = useTranslation();
  const { toast, showSuccess } = useToast();
  const [pendingAction, setPendingAction] = useState<'share' | 'save'>();
  const from = params.openedFrom as AnalyticsShareFrom;

  async function capture(action: 'share' | 'save'): Promise<string | undefined> {
    setPendingAction(action);
    try {
      await photoLoaded;
      if (!imageRef.current) throw new Error('captureRef.current.capture does not exist');
      return await captureImage(imageRef.current);
    } catch (error) {
      reportError(error);
      toast({ message: t('auth.genericError'), mode: ToastMode.error });
      return undefined;
    } finally {
      setPendingAction(undefined);
    }
  }

  async function share() {
    if (pendingAction) return;
    AnalyticsEvents.Share.send(from, params.trigger);
    const uri = await capture('share');
    if (!uri) return;
    const isShared = await shareImage({ uri, ...getShareContent(params, t) }).then(
      () => true,
      () => false,
    );
    AnalyticsEvents.Share.sendResult(from, params.trigger, isShared);
  }

  function showPermissionDeniedAlert() {
    showAlert(
      t('allowPhotosAccess'),
      t('allowPhotosAccessDescription'),
      [
        { text: t('cancel'), style: 'cancel' },
        ...(openAppSettings ? [{ text: t('inSettings'), onPress: openAppSettings }] : []),
      ],
      { cancelable: true },
    );
  }

  async function save() {
    if (pendingAction) return;
    AnalyticsEvents.Share.save(from, params.trigger);
    const uri = await capture('save');
    if (!uri) return;
    try {
      if ((await saveImage(uri)) === 'denied') showPermissionDeniedAlert();
      else showSuccess(t('savedToPhotos'));
    } catch (error) {
      reportError(error);
      showAlert(t('errorSavingPhoto'), t('errorSavingPhotoDescription'));
    }
  }

  return { pendingAction, share, save };
}
