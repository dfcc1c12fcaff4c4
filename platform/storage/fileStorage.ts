import { type AppendOnlyStorage } from './types';

/** The file operations that `createFileStorage` needs. All texts are ASCII. */
export interface FileSystem {
  list(): Promise<string[]>;
  exists(name: string): Promise<boolean>;
  size(name: string): Promise<number>;
  /** Reads a range with one character per byte. Returns less at the end of the file. */
  read(name: string, from: number, to: number): string;
  /** Writes at an offset. Creates the file if it is missing. */
  write(name: string, text: string, offset: number): Promise<void>;
  /** Replaces the target. If the app is killed meanwhile, at least one of the two files exists. */
  move(from: string, to: string): Promise<void>;
  remove(name: string): Promise<void>;
  /** Copies the file, replacing the previous copy. Device backups don't include the copy. */
  backUp(name: string): Promise<void>;
  hasBackup(): Promise<boolean>;
  deleteBackup(): Promise<void>;
}

const MAX_BLANKS = 65536;
const CHUNK_LENGTH = 262_144;

/** Marks the end of the lines that `replace` has written. It is read as a blank line. */
const END_MARKER = '\t\n';

/** First line of a file with an archive: the offset at which the other lines start. */
const createHeader = (offset: number) => `\t${String(offset).padStart(12, '0')}\n`;
const HEADER_LENGTH = createHeader(0).length;

export function createFileStorage(name: string, files: FileSystem): AppendOnlyStorage {
  const nextFile = `${name}.next`;
  /** Kept until the next read: after a power loss, a file that was just written may be empty. */
  const previousFile = `${name}.former`;
  /** Older versions stored copies of damaged files here, where devices include them in backups. */
  const damagedPrefix = `${name}.damaged-`;
  /** End of the last complete line. */
  let endOffset = 0;
  let endsWithLine = false;
  /** Whether the file was moved away for a new one that then couldn't replace it. */
  let isMovedAway = false;

  async function removeIfExists(file: string) {
    if (await files.exists(file)) await files.remove(file);
  }

  function* readChunks(offset: number) {
    for (
      let text;
      (text = files.read(name, offset, offset + CHUNK_LENGTH));
      offset += text.length
    ) {
      yield text;
    }
  }

  /** Offset after the archive, where a line starts with a comma. 0 without an intact archive. */
  function findLinesOffset() {
    const [, digits] = /^\t(\d+)\n$/.exec(files.read(name, 0, HEADER_LENGTH)) ?? [];
    const offset = Number(digits ?? 0);
    return offset > 0 && files.read(name, offset - 1, offset + 1) === '\n,' ? offset : 0;
  }

  /** Whether all that `replace` wrote has reached the disk. A power loss can leave gaps of zeros. */
  function isComplete() {
    let lastCharacter = '';
    for (const text of readChunks(0)) {
      const [beforeMarker = '', ...afterMarker] = (lastCharacter + text).split(END_MARKER);
      if (beforeMarker.includes('\0')) return false;
      if (afterMarker.length > 0) return true;
      lastCharacter = text.slice(-1);
    }
    return false;
  }

  /** `replace` only moves the old file away once the new one is complete. */
  async function finishReplacing() {
    if (await files.exists(name)) await removeIfExists(nextFile);
    else if (await files.exists(nextFile)) await files.move(nextFile, name);
  }

  async function removeOrRestorePreviousFile() {
    if (!(await files.exists(previousFile))) return;
    if ((await files.exists(name)) && isComplete()) await files.remove(previousFile);
    else await files.move(previousFile, name);
  }

  async function removeDamagedCopies() {
    const copies = (await files.list()).filter(file => file.startsWith(damagedPrefix)).sort();
    const last = copies.at(-1);
    if (last) await files.backUp(last);
    for (const copy of copies) await files.remove(copy);
  }

  async function restorePreviousFile() {
    if (!isMovedAway) return;
    await files.move(previousFile, name);
    isMovedAway = false;
  }

  /** Phones can't truncate files, so an incomplete line is overwritten with blanks. */
  async function blankIncompleteLine() {
    if (endsWithLine) return;
    const size = (await files.exists(name)) ? await files.size(name) : 0;
    while (endOffset < size) {
      const blanks = ' '.repeat(Math.min(size - endOffset, MAX_BLANKS));
      await files.write(name, blanks, endOffset);
      endOffset += blanks.length;
    }
    endsWithLine = true;
  }

  return {
    async exists() {
      const found = await Promise.all([name, nextFile, previousFile].map(files.exists));
      return found.includes(true);
    },
    async read() {
      await finishReplacing();
      await removeOrRestorePreviousFile();
      endOffset = 0;
      endsWithLine = true;
      if (!(await files.exists(name))) return { lines: [] };
      await removeDamagedCopies();
      const offset = findLinesOffset();
      const text = [...readChunks(offset)].join('');
      const lines = text.slice(0, text.lastIndexOf('\n') + 1);
      endOffset = offset + lines.length;
      endsWithLine = lines.length === text.length;
      if (offset === 0) return { lines: [lines] };
      const readSync = (from: number, to: number) =>
        files.read(name, HEADER_LENGTH + from, HEADER_LENGTH + to);
      const read = async (from: number, to: number) => readSync(from, to);
      return { lines: [lines], archive: { length: offset - HEADER_LENGTH, read, readSync } };
    },
    async append(lines) {
      await restorePreviousFile();
      await blankIncompleteLine();
      endsWithLine = false;
      try {
        await files.write(name, lines, endOffset);
      } catch (error) {
        // If the disk is full, new lines are worth more than the previous file.
        await removeIfExists(previousFile);
        throw error;
      }
      endsWithLine = true;
      endOffset += lines.length;
      return true;
    },
    async replace(lines, archive) {
      await restorePreviousFile();
      await removeIfExists(nextFile);
      let length = 0;
      const write = async (text: string) => {
        await files.write(nextFile, text, length);
        length += text.length;
      };
      try {
        if (archive) {
          await write(createHeader(0));
          for await (const text of archive) await write(text);
          await files.write(nextFile, createHeader(length), 0);
        }
        for await (const text of lines) await write(text);
        await write(END_MARKER);
      } catch (error) {
        // If the disk is full, the incomplete file would take the space that the next change needs.
        await removeIfExists(nextFile);
        throw error;
      }
      const isNewFile = !(await files.exists(name));
      if (!isNewFile) await files.move(name, previousFile);
      try {
        await files.move(nextFile, name);
      } catch (error) {
        // Later lines are appended to the old file.
        isMovedAway = !isNewFile;
        await restorePreviousFile();
        throw error;
      }
      endOffset = length;
      endsWithLine = true;
      return true;
    },
    backUp: () => files.backUp(name),
    hasBackup: files.hasBackup,
    async deleteBackups() {
      await removeIfExists(previousFile);
      await files.deleteBackup();
    },
    readExternalChanges: async () => ({ chunks: [], isFullRead: false }),
    watch() {},
  };
}
