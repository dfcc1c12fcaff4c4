import { Directory, Paths } from 'expo-file-system';

/** Folders of meal and weight photos in the document directory. */
const FOLDERS = ['meal', 'weight'];

export async function deletePhotoFiles(): Promise<void> {
  for (const name of FOLDERS) {
    const folder = new Directory(Paths.document, name);
    if (folder.exists) folder.delete();
  }
}
