import {
  closeSync,
  constants,
  existsSync,
  fstatSync,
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
    const bytes = Buffer.alloc(Math.max(0, Math.min(to, fstatSync(file).size) - from));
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
    exists: name => existsSync(path(name)),
    read: (name, from, to) => readText(path(name), from, to),
    write(name, text, offset) {
      const file = openSync(path(name), constants.O_RDWR | constants.O_CREAT);
      try {
        writeSync(file, text, offset, 'latin1');
      } finally {
        closeSync(file);
      }
    },
    move: (from, to) => renameSync(path(from), path(to)),
    remove: name => rmSync(path(name), { force: true }),
  };
}
