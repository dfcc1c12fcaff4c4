import { Directory, File, Paths } from 'expo-file-system';
import { createFileStorage, type FileSystem } from './fileStorage';

const encoder = new TextEncoder();

const MOST_LETTERS = 16_384;

/** Converts each byte to a character, so that a damaged byte only affects its line. */
function textOf(bytes: Uint8Array) {
  let text = '';
  for (let at = 0; at < bytes.length; at += MOST_LETTERS) {
    text += String.fromCharCode.apply(null, bytes.subarray(at, at + MOST_LETTERS) as never);
  }
  return text;
}

function createDeviceFileSystem(folderName: string): FileSystem {
  const folder = new Directory(Paths.document, folderName);
  const aside = new Directory(Paths.cache, folderName);
  const file = (name: string) => new File(folder, name);
  return {
    list: async () => folder.list().map(({ name }) => name),
    exists: async name => file(name).exists,
    size: async name => file(name).size,
    read(name, from, to) {
      // Files are read in ranges: a diary of several years doesn't fit into Android's memory at
      // once.
      const handle = file(name).open();
      try {
        handle.offset = from;
        return textOf(handle.readBytes(to - from));
      } finally {
        handle.close();
      }
    },
    async write(name, text, at) {
      const target = file(name);
      if (!target.exists) target.create({ intermediates: true });
      // If the disk is full, a file handle throws, whereas `File.write` crashes the app on iOS.
      const handle = target.open();
      try {
        handle.offset = at;
        handle.writeBytes(encoder.encode(text));
      } finally {
        handle.close();
      }
    },
    move: (from, to) => file(from).move(file(to), { overwrite: true }),
    remove: async name => file(name).delete(),
    async backUp(name) {
      if (!aside.exists) aside.create({ intermediates: true });
      await file(name).copy(new File(aside, 'damaged'), { overwrite: true });
    },
    hasBackup: async () => new File(aside, 'damaged').exists,
    async deleteBackup() {
      if (aside.exists) aside.delete();
    },
  };
}

export const openStorage = (folder: string, name: string) =>
  createFileStorage(name, createDeviceFileSystem(folder));
