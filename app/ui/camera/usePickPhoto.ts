import { useTranslation } from 'react-i18next';
import { showAlert } from '@/platform/alerts/alert';
import { pickPhoto } from '@/platform/camera/photoLibrary';
import { reportError } from '@/platform/errors/errors';

/**
 * Opens the photo picker and resolves to the photo's URI, or to `undefined` if nothing was picked
 * or the photo is unreadable.
 */
export function usePickPhoto() {
  const { t } = useTranslation();

  return async (): Promise<string | undefined> => {
    try {
      const picked = await pickPhoto();
      if (picked?.width) return picked.uri;
      if (picked) {
        showAlert(t('insufficientMemoryAlert.title'), '', [
          { text: t('insufficientMemoryAlert.button') },
        ]);
      }
    } catch (error) {
      reportError(error);
    }
    return undefined;
  };
}
