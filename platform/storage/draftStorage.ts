import { File, Paths } from 'expo-file-system';
import { writeToFile } from './writeToFile';

// These names can't change: installed apps have such files.
const getFile = () => new File(Paths.document, 'nextStart');
const getNewFile = () => new File(Paths.document, 'nextStart.next');
const remove = (file: File) => file.exists && file.delete();

// On both platforms, the module deletes the target before it renames the file.
const replaceFile = () => getNewFile().moveSync(getFile(), { overwrite: true });

function readFile() {
  if (!getFile().exists && getNewFile().exists) replaceFile();
  return getFile().exists ? getFile().textSync() : '';
}

let cachedText: string | undefined;

/** Persists all drafts as one text, synchronously. Writing may throw. */
export const draftStorage = {
  ready: Promise.resolve(),
  read: () => (cachedText ??= readFile()),
  write(next: string) {
    cachedText = next;
    remove(getNewFile());
    if (!next) return remove(getFile());
    try {
      writeToFile(getNewFile(), next);
    } catch (error) {
      remove(getNewFile());
      throw error;
    }
    replaceFile();
  },
  /** In browsers, this includes the drafts of other tabs. */
  readAll: () => draftStorage.read(),
  clearAll: () => draftStorage.write(''),
};
