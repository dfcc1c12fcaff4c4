import { Directory, File, Paths } from 'expo-file-system';
import { createFileStorage, type FileSystem } from './fileStorage';

const encoder = new TextEncoder();

const MAX_ARGUMENTS = 16_384;

/** Converts each byte to a character, so that a damaged byte only affects its line. */
function toText(bytes: Uint8Array) {
  let text = '';
  for (let offset = 0; offset < bytes.length; offset += MAX_ARGUMENTS) {
    text += String.fromCharCode.apply(
      null,
      bytes.subarray(offset, offset + MAX_ARGUMENTS) as never,
    );
  }
  return text;
}

function createDeviceFileSystem(folderName: string): FileSystem {
  const folder = new Directory(Paths.document, folderName);
  const backupFolder = new Directory(Paths.cache, folderName);
  const file = (name: string) => new File(folder, name);
  return {
    list: async () => folder.list().map(({ name }) => name),
    exists: async name => file(name).exists,
    size: async name => file(name).size,
    read(name, from, to) {
      // Files are read in ranges, since a large diary exceeds Android's memory.
      const handle = file(name).open();
      try {
        handle.offset = from;
        return toText(handle.readBytes(to - from));
      } finally {
        handle.close();
      }
    },
    async write(name, text, offset) {
      const target = file(name);
      if (!target.exists) target.create({ intermediates: true });
      // If the disk is full, a file handle throws, whereas `File.write` crashes the app on iOS.
      const handle = target.open();
      try {
        handle.offset = offset;
        handle.writeBytes(encoder.encode(text));
      } finally {
        handle.close();
      }
    },
    move: (from, to) => file(from).move(file(to), { overwrite: true }),
    remove: async name => file(name).delete(),
    async backUp(name) {
      if (!backupFolder.exists) backupFolder.create({ intermediates: true });
      await file(name).copy(new File(backupFolder, 'damaged'), { overwrite: true });
    },
    hasBackup: async () => new File(backupFolder, 'damaged').exists,
    async deleteBackup() {
      if (backupFolder.exists) backupFolder.delete();
    },
  };
}

export const openStorage = (folder: string, name: string) =>
  createFileStorage(name, createDeviceFileSystem(folder));
