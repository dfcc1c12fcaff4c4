import { Directory, Paths } from 'expo-file-system';
import { getSharedImage } from '@/platform/share/sharedImage';

export async function deletePhotoFiles(): Promise<void> {
  const folders = ['meal', 'weight'].map(name => new Directory(Paths.document, name));
  for (const item of [...folders, getSharedImage()]) if (item.exists) item.delete();
}
