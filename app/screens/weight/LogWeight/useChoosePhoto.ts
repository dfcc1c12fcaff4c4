import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { AnalyticsWeightAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { usePickPhoto } from '@/app/ui/camera/usePickPhoto';
import { useActionMenu } from '@/app/ui/menus';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

/** A photo that is being copied to the app's storage. */
export interface PendingPhoto {
  pickedPath: string;
  storedPath: Promise<string>;
}

export function useChoosePhoto(
  onPhotoSelected: (path: string) => void,
  onPhotoPending: (photo: PendingPhoto) => void,
) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showMenu = useActionMenu();
  const pickPhoto = usePickPhoto();

  async function openLibrary() {
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.openGallery, { from: 'context' });
    const pickedPath = await pickPhoto();
    if (!pickedPath) return;
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.addPhoto, { from: 'gallery' });
    // Stored right away: the picker's temporary copy could be deleted before the user saves.
    const storing = PhotoStorage.ensurePhotoInAppStorage(pickedPath, 'weight');
    onPhotoPending({
      pickedPath,
      storedPath: storing.then(stored => stored?.photoPath ?? pickedPath),
    });
  }

  return () =>
    showMenu([
      {
        title: t('takeAPhoto'),
        onPress: () =>
          navigation.navigate(NavigatorScreens.WeightCam, { setAppliedPhotoPath: onPhotoSelected }),
      },
      { title: t('photoLibrary'), onPress: () => void openLibrary() },
    ]);
}
