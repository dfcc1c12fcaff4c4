import { File, Paths } from 'expo-file-system';

const file = new File(Paths.document, 'nextStart');
let text: string | undefined;

/** One text that the app leaves for its next start, written at once. It may throw. */
export const nextStart = {
  ready: Promise.resolve(),
  read: () => (text ??= file.exists ? file.textSync() : ''),
  leave(next: string) {
    text = next;
    file.write(next);
  },
  /** In a browser each tab leaves one. */
  readAll: () => nextStart.read(),
  clearAll: () => nextStart.leave(''),
};
