import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { AnalyticsWeightAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { PhotoStorage } from '@/framework/photos/PhotoStorage';
import { usePickPhoto } from '@/app/ui/camera/usePickPhoto';
import { useActionMenu } from '@/app/ui/menus';
import { NavigatorScreens } from '@/app/ui/navigation/routes';

/** Offers the camera and the library. */
export function useChoosePhoto(onPhoto: (path: string) => void) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const showMenu = useActionMenu();
  const pickPhoto = usePickPhoto();

  async function openLibrary() {
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.openGallery, { from: 'context' });
    const photo = await pickPhoto();
    if (!photo) return;
    AnalyticsEvents.Weight.action(AnalyticsWeightAction.addPhoto, { from: 'gallery' });
    // A reload, or a phone in want of room, takes the copy that was handed over.
    const stored = await PhotoStorage.ensurePhotoInAppStorage(photo, 'weight');
    onPhoto(stored?.photoPath ?? photo);
  }

  return () =>
    showMenu([
      {
        title: t('takeAPhoto'),
        onPress: () =>
          navigation.navigate(NavigatorScreens.WeightCam, { setAppliedPhotoPath: onPhoto }),
      },
      { title: t('photoLibrary'), onPress: () => void openLibrary() },
    ]);
}
