import { Directory, Paths } from 'expo-file-system';

const PHOTO_FOLDERS = ['meal', 'weight'];

export async function deletePhotoFiles(): Promise<void> {
  for (const name of PHOTO_FOLDERS) {
    const folder = new Directory(Paths.document, name);
    if (folder.exists) folder.delete();
  }
}
