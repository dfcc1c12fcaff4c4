import { type LogStorage } from './types';

/** The file operations that `createFileStorage` needs. All texts are ASCII. */
export interface FileSystem {
  exists(name: string): Promise<boolean>;
  /** Reads a range with one character per byte. Returns less at the end of the file. */
  read(name: string, from: number, to: number): string;
  /** Writes at an offset. Creates the file if it is missing. */
  write(name: string, text: string, offset: number): Promise<void>;
  /** Replaces the target. If the app is killed meanwhile, at least one of the two files exists. */
  move(from: string, to: string): Promise<void>;
  remove(name: string): Promise<void>;
}

const CHUNK_LENGTH = 262_144;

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
  const nextName = `${name}.next`;
  /** The last app version moved the old file here when it replaced it. */
  const formerName = `${name}.former`;
  let currentName = name;
  /** Where the next line is written. */
  let end = 0;
  /** The length of lines that may have been written partially, for example to a full disk. */
  let unfinishedLength = 0;

  function readRange(file: string, from: number, to = Infinity) {
    const chunks: string[] = [];
    for (let offset = from; offset < to; offset += CHUNK_LENGTH) {
      const chunk = files.read(file, offset, Math.min(to, offset + CHUNK_LENGTH));
      chunks.push(chunk);
      if (chunk.length < CHUNK_LENGTH) break;
    }
    return chunks.join('');
  }

  function readHeader(file: string) {
    const offsets = HEADER.exec(files.read(file, 0, HEADER_LENGTH))?.slice(1) ?? [];
    const [archiveStart = 0, archiveEnd = 0] = offsets.map(Number);
    const isCut = archiveEnd > 0 && !files.read(file, archiveEnd - 1, archiveEnd);
    return { archiveStart: isCut ? 0 : archiveStart, archiveEnd: isCut ? 0 : archiveEnd, isCut };
  }

  /** Whether all that `replace` wrote has reached the disk. A power loss can leave gaps of zeros. */
  function isComplete(file: string) {
    const { archiveEnd } = readHeader(file);
    return archiveEnd > 0 && !readRange(file, 0, archiveEnd).includes('\0');
  }

  async function removeIfExists(file: string) {
    if (await files.exists(file)) await files.remove(file);
  }

  /** Finishes or reverts a replacement that the last session has started. */
  async function finishReplacement() {
    for (const file of [nextName, formerName])
      if ((await files.exists(file)) && !(await files.exists(name))) await files.move(file, name);
    if ((await files.exists(nextName)) && isComplete(nextName)) await files.move(nextName, name);
    await removeIfExists(nextName);
    await removeIfExists(formerName);
  }

  async function deleteOldLogs() {
    if (currentName === nextName) await removeIfExists(name);
  }

  return {
    async exists() {
      const found = await Promise.all([name, nextName, formerName].map(files.exists));
      return found.includes(true);
    },
    async read() {
      await finishReplacement();
      currentName = name;
      end = 0;
      if (!(await files.exists(name))) return { lines: '', appendedLength: 0 };
      const { archiveStart, archiveEnd, isCut } = readHeader(name);
      const appended = readRange(name, archiveEnd);
      const appendedLength = appended.lastIndexOf('\n') + 1;
      end = archiveEnd + appendedLength;
      const archive = {
        read: (from: number, to: number) => readRange(name, archiveStart + from, archiveStart + to),
        readAll: () => readRange(name, HEADER_LENGTH),
      };
      return {
        lines: readRange(name, HEADER_LENGTH, archiveStart) + appended.slice(0, appendedLength),
        archive: archiveStart < archiveEnd ? archive : undefined,
        appendedLength,
        isDamaged: isCut,
      };
    },
    async append(lines) {
      // Phones can't truncate files, so blanks replace the rest of unfinished lines.
      const text = lines.padStart(unfinishedLength);
      unfinishedLength = text.length;
      try {
        await files.write(currentName, text, end);
      } catch (error) {
        // If the disk is full, new lines are worth more than the old file.
        await deleteOldLogs();
        throw error;
      }
      unfinishedLength = 0;
      end += text.length;
      return true;
    },
    async replace({ lines, archive }, yieldToMain) {
      if (currentName === nextName) await files.move(nextName, name);
      currentName = name;
      await removeIfExists(nextName);
      let length = 0;
      async function write(text: string) {
        try {
          await files.write(nextName, text, length);
          length += text.length;
        } catch (error) {
          // An incomplete file would take the space that the next change needs.
          await removeIfExists(nextName);
          throw error;
        }
      }
      for (const text of [' '.repeat(HEADER_LENGTH), ...lines, ...archive]) {
        await write(text);
        await yieldToMain();
      }
      const header = createHeader(HEADER_LENGTH + lines.join('').length, length);
      return async lastLines => {
        await write(lastLines);
        // Written last: without it, the file counts as incomplete.
        await files.write(nextName, header, 0);
        [currentName, end, unfinishedLength] = [nextName, length, 0];
        return true;
      };
    },
    deleteOldLogs,
    watch() {},
  };
}
