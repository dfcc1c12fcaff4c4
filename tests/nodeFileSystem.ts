import {
  closeSync,
  constants,
  existsSync,
  mkdirSync,
  openSync,
  readSync,
  renameSync,
  rmSync,
  writeSync,
} from 'node:fs';
import { join } from 'node:path';
import { type FileSystem } from '@/platform/storage/fileStorage';

function readText(path: string, from: number, to: number) {
  const file = openSync(path, 'r');
  try {
    const bytes = Buffer.alloc(to - from);
    return bytes.toString('latin1', 0, readSync(file, bytes, 0, bytes.length, from));
  } finally {
    closeSync(file);
  }
}

/** For tests and benchmarks. Writes synchronously, like file handles on phones. */
export function createNodeFileSystem(folder: string): FileSystem {
  mkdirSync(folder, { recursive: true });
  const path = (name: string) => join(folder, name);
  return {
    exists: async name => existsSync(path(name)),
    read: (name, from, to) => readText(path(name), from, to),
    async write(name, text, offset) {
      const file = openSync(path(name), constants.O_RDWR | constants.O_CREAT);
      try {
        writeSync(file, text, offset, 'latin1');
      } finally {
        closeSync(file);
      }
    },
    move: async (from, to) => renameSync(path(from), path(to)),
    remove: async name => rmSync(path(name)),
  };
}
