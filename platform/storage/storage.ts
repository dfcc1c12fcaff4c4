import { Directory, File, Paths } from 'expo-file-system';
import { reportError } from '@/platform/errors/errors';
import { createFileStorage, type FileSystem } from './fileStorage';
import { writeToFile } from './writeToFile';

/** Passing more arguments to `fromCharCode` is several times slower. */
const CHUNK_LENGTH = 8192;

function createDeviceFileSystem(folderName: string): FileSystem {
  const folder = new Directory(Paths.document, folderName);
  try {
    // Test builds until 26 December 2026 kept copies of damaged files here.
    const copies = new Directory(Paths.cache, folderName);
    if (copies.exists) copies.delete();
  } catch (error) {
    reportError(error);
  }
  const file = (name: string) => new File(folder, name);
  return {
    exists: name => file(name).exists,
    read(name, from, to) {
      const handle = file(name).open();
      try {
        handle.offset = from;
        let text = '';
        while (from + text.length < to) {
          const bytes = handle.readBytes(Math.min(CHUNK_LENGTH, to - from - text.length));
          if (bytes.length === 0) break;
          // One character per byte, so that a damaged byte only affects its line. `apply` is much
          // faster than spread syntax.
          text += String.fromCharCode.apply(null, bytes as never);
        }
        return text;
      } finally {
        handle.close();
      }
    },
    write: (name, text, offset) => writeToFile(file(name), text, offset),
    move: (from, to) => file(from).moveSync(file(to), { overwrite: true }),
    remove(name) {
      const target = file(name);
      if (target.exists) target.delete();
    },
  };
}

export const openStorage = (folder: string, name: string) =>
  createFileStorage(name, createDeviceFileSystem(folder));
