import { useTranslation } from 'react-i18next';
import { showAlert } from '@/platform/alerts/alert';
import { pickPhoto } from '@/platform/camera/photoLibrary';
import { reportError } from '@/platform/errors/errors';

/** Lets the person choose a photo, and yields its address; nothing when none was chosen or readable. */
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
