import { File, Paths } from 'expo-file-system';

const stored = () => new File(Paths.document, 'nextStart');
const replacement = () => new File(Paths.document, 'nextStart.next');
const remove = (file: File) => file.exists && file.delete();

// On both platforms, the module deletes the target before it renames the file.
const finishReplacing = () => replacement().moveSync(stored(), { overwrite: true });

function readFile() {
  if (!stored().exists && replacement().exists) finishReplacing();
  return stored().exists ? stored().textSync() : '';
}

let text: string | undefined;

/**
 * Persists the drafts for the next launch, as one text that is written synchronously. Writing may
 * throw.
 */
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
  /** In browsers, each tab has its own. */
  readAll: () => draftStorage.read(),
  clearAll: () => draftStorage.write(''),
};
