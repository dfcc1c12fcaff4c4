import { Directory, Paths } from 'expo-file-system';

/** Where the photos of meals and of weighing are kept, in the app's documents. */
const FOLDERS = ['meal', 'weight'];

/** Deletes every photo that the person took or chose. */
export async function deletePhotoFiles(): Promise<void> {
  for (const name of FOLDERS) {
    const folder = new Directory(Paths.document, name);
    if (folder.exists) folder.delete();
  }
}
