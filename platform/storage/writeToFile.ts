import { type File } from 'expo-file-system';

/** If the disk is full, this throws, whereas `File.write` crashes the app on iOS. */
export function writeToFile(file: File, text: string, offset = 0) {
  if (!file.exists) file.create({ intermediates: true });
  const handle = file.open();
  try {
    handle.offset = offset;
    handle.writeBytes(new TextEncoder().encode(text));
  } finally {
    handle.close();
  }
}
