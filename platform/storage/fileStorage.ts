import { createYieldToMain } from '@/platform/yieldToMain';
import { type LogStorage } from './types';

/** Synchronous, so that nothing else can happen during an operation. All texts are ASCII. */
export interface FileSystem {
  exists(name: string): boolean;
  /** Reads a range with one character per byte. Returns less at the end of the file. */
  read(name: string, from: number, to: number): string;
  /** Writes at an offset. Creates the file if it is missing. */
  write(name: string, text: string, offset: number): void;
  /** Replaces the target. If the app is killed meanwhile, at least one of the two files exists. */
  move(from: string, to: string): void;
  /** Does nothing if the file is missing. */
  remove(name: string): void;
}

/** First line of a file that `replace` has written: where its archive starts and ends. */
const createHeader = (archiveStart: number, archiveEnd: number) =>
  `\t${[archiveStart, archiveEnd].map(offset => String(offset).padStart(12, '0')).join(' ')}\n`;
const HEADER = /^\t(\d{12}) (\d{12})\n$/;
const HEADER_LENGTH = createHeader(0, 0).length;

/**
 * A log in a file: the header, a snapshot, the archive, and the lines that were appended since. The
 * archive comes after the snapshot, so that a file that is cut off loses the oldest days first.
 */
export function createFileStorage(name: string, files: FileSystem): LogStorage {
  /** Written by `replace`. At the next start, it replaces the old file if it is complete. */
  const nextName = `${name}.new`;
  /** Test builds until 26 December 2026 replaced the file with these, and delete them on start. */
  const oldNames = [`${name}.next`, `${name}.former`];
  let currentName = name;
  /** Where the next line is written. */
  let end = 0;
  /** The length of lines that may have been written partially, for example to a full disk. */
  let unfinishedLength = 0;

  /** Files of earlier app versions have no such header, and all of their lines are read. */
  function readHeader(file: string) {
    const offsets = HEADER.exec(files.read(file, 0, HEADER_LENGTH))?.slice(1) ?? [];
    const [archiveStart = 0, archiveEnd = 0] = offsets.map(Number);
    const isCut = archiveEnd > 0 && !files.read(file, archiveEnd - 1, archiveEnd);
    return isCut ? { archiveStart: 0, archiveEnd: 0, isCut } : { archiveStart, archiveEnd, isCut };
  }

  /** Whether all that `replace` wrote has reached the disk. A power loss can leave gaps of zeros. */
  function isComplete(file: string) {
    const { archiveEnd } = readHeader(file);
    return archiveEnd > 0 && !files.read(file, 0, archiveEnd).includes('\0');
  }

  /** Finishes or reverts a replacement that the last session has started. */
  function finishReplacement() {
    for (const file of [nextName, ...oldNames])
      if (files.exists(file) && (!files.exists(name) || isComplete(file))) files.move(file, name);
      else files.remove(file);
  }

  async function deleteOldLogs() {
    if (currentName === nextName) files.remove(name);
  }

  return {
    exists: async () => [name, nextName, ...oldNames].some(files.exists),
    async read() {
      finishReplacement();
      [currentName, end] = [name, 0];
      if (!files.exists(name)) return { lines: '', appendedLength: 0 };
      const { archiveStart, archiveEnd, isCut } = readHeader(name);
      const text = files.read(name, archiveEnd, Infinity);
      const appended = text.slice(0, text.lastIndexOf('\n') + 1);
      end = archiveEnd + appended.length;
      const archive = {
        read: (from: number, to: number) =>
          files.read(name, archiveStart + from, archiveStart + to),
        readAll: () => files.read(name, 0, Infinity),
      };
      return {
        lines: files.read(name, HEADER_LENGTH, archiveStart) + appended,
        archive: archiveStart < archiveEnd ? archive : undefined,
        appendedLength: appended.length,
        isDamaged: isCut,
      };
    },
    async append(lines) {
      // Phones can't truncate files, so blanks replace the rest of unfinished lines.
      const text = lines.padStart(unfinishedLength);
      unfinishedLength = text.length;
      try {
        files.write(currentName, text, end);
      } catch (error) {
        // If the disk is full, new lines are worth more than the old file.
        await deleteOldLogs();
        throw error;
      }
      unfinishedLength = 0;
      end += text.length;
      return true;
    },
    async replace({ lines, archive }) {
      if (currentName === nextName) files.move(nextName, name);
      currentName = name;
      files.remove(nextName);
      let length = 0;
      function write(text: string) {
        try {
          files.write(nextName, text, length);
          length += text.length;
        } catch (error) {
          // An incomplete file would take the space that the next change needs.
          files.remove(nextName);
          throw error;
        }
      }
      const yieldToMain = createYieldToMain();
      for (const text of [' '.repeat(HEADER_LENGTH), ...lines, ...archive]) {
        write(text);
        await yieldToMain();
      }
      const header = createHeader(HEADER_LENGTH + lines.join('').length, length);
      return async lastLines => {
        write(lastLines);
        // Written last: without it, the file counts as incomplete.
        files.write(nextName, header, 0);
        [currentName, end, unfinishedLength] = [nextName, length, 0];
        return true;
      };
    },
    deleteOldLogs,
    watch() {},
  };
}
