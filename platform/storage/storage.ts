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
  // The last app version kept copies of damaged files here.
  const copies = new Directory(Paths.cache, folderName);
  if (copies.exists) copies.delete();
  const file = (name: string) => new File(folder, name);
  return {
    exists: async name => file(name).exists,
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
  };
}

export const openStorage = (folder: string, name: string) =>
  createFileStorage(name, createDeviceFileSystem(folder));
