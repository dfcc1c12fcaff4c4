import { databases } from '@/platform/storage/databases';
import { PHOTO_DATABASE } from './photoDatabase.web';

/** Deletes every photo that the person took or chose. */
export async function deletePhotoFiles(): Promise<void> {
  const request = (await databases.get()).deleteDatabase(PHOTO_DATABASE);
  await new Promise<void>((resolve, reject) => {
    request.onsuccess = () => resolve();
    request.onerror = () => reject(request.error);
  });
}
