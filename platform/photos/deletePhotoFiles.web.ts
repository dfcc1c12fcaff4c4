import { promisifyRequest, databases } from '@/platform/storage/databases';
import { PHOTO_DATABASE } from './photoDatabase.web';

export async function deletePhotoFiles(): Promise<void> {
  await promisifyRequest((await databases.get()).deleteDatabase(PHOTO_DATABASE));
}
