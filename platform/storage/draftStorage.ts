import { File, Paths } from 'expo-file-system';

const stored = () => new File(Paths.document, 'nextStart');
const replacement = () => new File(Paths.document, 'nextStart.next');
const remove = (file: File) => file.exists && file.delete();

// The module deletes the target before it renames the file, on both platforms.
const finishReplacing = () => replacement().moveSync(stored(), { overwrite: true });

function readFile() {
  if (!stored().exists && replacement().exists) finishReplacing();
  return stored().exists ? stored().textSync() : '';
}

let text: string | undefined;

/** One text that the app leaves for its next start, written at once. It may throw. */
export const draftStorage = {
  ready: Promise.resolve(),
  read: () => (text ??= readFile()),
  write(next: string) {
    text = next;
    if (!next) return [replacement(), stored()].forEach(remove);
    try {
      replacement().write(next);
    } catch (error) {
      remove(replacement());
      throw error;
    }
    finishReplacing();
  },
  /** In a browser each tab leaves one. */
  readAll: () => draftStorage.read(),
  clearAll: () => draftStorage.write(''),
};
