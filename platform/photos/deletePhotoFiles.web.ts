import { promisifyRequest, getDatabases } from '@/platform/storage/databases';
import { PHOTO_DATABASE } from './photoDatabase.web';

export async function deletePhotoFiles(): Promise<void> {
  await promisifyRequest((await getDatabases()).deleteDatabase(PHOTO_DATABASE));
}
