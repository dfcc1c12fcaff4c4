import { useTranslation } from 'react-i18next';
import { showAlert } from '@/platform/alerts/alert';
import { pickPhoto } from '@/platform/camera/photoLibrary';
import { reportError } from '@/platform/errors/errors';
import { UNREADABLE_PHOTO_TEXT } from './unreadablePhotoText';

/** Opens the photo picker. Resolves to `undefined` if no readable photo was picked. */
export function usePickPhoto() {
  const { t } = useTranslation();

  return async (): Promise<string | undefined> => {
    try {
      const picked = await pickPhoto();
      // A photo that can't be read has no width.
      if (picked?.width) return picked.uri;
      if (picked) {
        showAlert(t(UNREADABLE_PHOTO_TEXT), '', [{ text: t('insufficientMemoryAlert.button') }]);
      }
    } catch (error) {
      reportError(error);
    }
    return undefined;
  };
}
