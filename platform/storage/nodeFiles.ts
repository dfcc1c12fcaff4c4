import { constants, existsSync } from 'node:fs';
import { copyFile, mkdir, open, readFile, rename, rm, stat } from 'node:fs/promises';
import { join } from 'node:path';
import { type Files } from './fileLines';

/** The files of a folder, for tests and measurements. */
export function nodeFiles(folder: string): Files {
  const path = (name: string) => join(folder, name);
  return {
    exists: async name => existsSync(path(name)),
    size: async name => (await stat(path(name))).size,
    read: name => readFile(path(name), 'latin1'),
    async write(name, text, at) {
      await mkdir(folder, { recursive: true });
      const file = await open(path(name), constants.O_RDWR | constants.O_CREAT);
      try {
        await file.write(text, at, 'latin1');
      } finally {
        await file.close();
      }
    },
    move: (from, to) => rename(path(from), path(to)),
    copy: (from, to) => copyFile(path(from), path(to)),
    remove: name => rm(path(name)),
  };
}
