import { File, Paths } from 'expo-file-system';

const file = new File(Paths.document, 'nextStart');

/** One text that the app leaves for its next start, written at once. It may throw. */
export const nextStart = {
  ready: Promise.resolve(),
  leave(text: string) {
    file.create({ overwrite: true });
    file.write(text);
  },
  /** Gives the text once: a start that fails by it is followed by one without it. */
  take(): string | undefined {
    if (!file.exists) return undefined;
    const text = file.textSync();
    file.delete();
    return text;
  },
};
