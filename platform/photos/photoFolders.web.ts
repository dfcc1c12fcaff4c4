import { PHOTO_DATABASE } from './photoDatabase.web';

/** Deletes every photo that the person took or chose. */
export function deletePhotoFiles(): Promise<void> {
  return new Promise((resolve, reject) => {
    const request = indexedDB.deleteDatabase(PHOTO_DATABASE);
    request.onsuccess = () => resolve();
    request.onerror = () => reject(request.error);
  });
}
