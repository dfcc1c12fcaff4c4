import { type AppendOnlyStorage } from './types';

/** The file operations that `createFileStorage` needs. All texts are ASCII. */
export interface FileSystem {
  list(): Promise<string[]>;
  exists(name: string): Promise<boolean>;
  size(name: string): Promise<number>;
  /** Reads a range with one character per byte. Returns less at the end of the file. */
  read(name: string, from: number, to: number): string;
  /** Writes at an offset. Creates the file if it is missing. */
  write(name: string, text: string, at: number): Promise<void>;
  /** Replaces the target. If the app is killed meanwhile, at least one of the two files exists. */
  move(from: string, to: string): Promise<void>;
  remove(name: string): Promise<void>;
  /**
   * Copies a file to a folder that is excluded from device backups, replacing the previous copy.
   */
  backUp(name: string): Promise<void>;
  hasBackup(): Promise<boolean>;
  deleteBackup(): Promise<void>;
}

const BLANKS_AT_ONCE = 65536;
const READ_AT_ONCE = 262_144;

/** Marks the end of the lines that `replace` has written. It is read as a blank line. */
const END = '\t\n';

/** First line of a file with an archive: the offset at which the other lines start. */
const openingLine = (offset: number) => `\t${String(offset).padStart(12, '0')}\n`;
const OPENING_LENGTH = openingLine(0).length;

export function createFileStorage(name: string, files: FileSystem): AppendOnlyStorage {
  const next = `${name}.next`;
  /**
   * The file that `replace` has replaced, kept until the next read: after a power loss, files that
   * were just written may be empty.
   */
  const former = `${name}.former`;
  /** Older versions stored copies of damaged files here, where devices include them in backups. */
  const damaged = `${name}.damaged-`;
  /** End of the last complete line. */
  let end = 0;
  let isCut = false;
  /** Whether the file was moved away for a new one that then couldn't replace it. */
  let isAway = false;

  async function removeIfThere(file: string) {
    if (await files.exists(file)) await files.remove(file);
  }

  function* stretchesFrom(offset: number) {
    for (
      let text;
      (text = files.read(name, offset, offset + READ_AT_ONCE));
      offset += text.length
    ) {
      yield text;
    }
  }

  /** Offset of the lines after the archive. 0 if there is no archive or it can't be determined. */
  function findPlace() {
    const [, digits] = /^\t(\d+)\n$/.exec(files.read(name, 0, OPENING_LENGTH)) ?? [];
    const offset = Number(digits ?? 0);
    return offset > 0 && files.read(name, offset - 1, offset + 1) === '\n,' ? offset : 0;
  }

  /** Whether everything that `replace` wrote has reached the disk. */
  function isWhole() {
    let last = '';
    for (const text of stretchesFrom(0)) {
      const [written = '', ...rest] = (last + text).split(END);
      if (written.includes('\0')) return false;
      if (rest.length > 0) return true;
      last = text.slice(-1);
    }
    return false;
  }

  /** `replace` only moves the old file away once the new one is complete. */
  async function finishSwap() {
    if (await files.exists(name)) await removeIfThere(next);
    else if (await files.exists(next)) await files.move(next, name);
  }

  async function dropFormer() {
    if (!(await files.exists(former))) return;
    if ((await files.exists(name)) && isWhole()) await files.remove(former);
    else await files.move(former, name);
  }

  async function dropOldCopies() {
    const copies = (await files.list()).filter(file => file.startsWith(damaged)).sort();
    const last = copies.at(-1);
    if (last) await files.backUp(last);
    for (const copy of copies) await files.remove(copy);
  }

  async function putBack() {
    if (!isAway) return;
    await files.move(former, name);
    isAway = false;
  }

  /** Phones can't truncate files, so an incomplete line is overwritten with blanks. */
  async function cutHalfWritten() {
    if (isCut) return;
    const size = (await files.exists(name)) ? await files.size(name) : 0;
    while (end < size) {
      const blanks = ' '.repeat(Math.min(size - end, BLANKS_AT_ONCE));
      await files.write(name, blanks, end);
      end += blanks.length;
    }
    isCut = true;
  }

  return {
    async exists() {
      const found = await Promise.all([name, next, former].map(files.exists));
      return found.includes(true);
    },
    async read() {
      await finishSwap();
      await dropFormer();
      end = 0;
      isCut = true;
      if (!(await files.exists(name))) return { lines: [] };
      await dropOldCopies();
      const offset = findPlace();
      const text = [...stretchesFrom(offset)].join('');
      const lines = text.slice(0, text.lastIndexOf('\n') + 1);
      end = offset + lines.length;
      isCut = lines.length === text.length;
      if (offset === 0) return { lines: [lines] };
      const readSync = (from: number, to: number) =>
        files.read(name, OPENING_LENGTH + from, OPENING_LENGTH + to);
      const read = async (from: number, to: number) => readSync(from, to);
      return { lines: [lines], archive: { length: offset - OPENING_LENGTH, read, readSync } };
    },
    async append(lines) {
      await putBack();
      await cutHalfWritten();
      isCut = false;
      try {
        await files.write(name, lines, end);
      } catch (error) {
        // If the disk is full, new lines are worth more than the previous file.
        await removeIfThere(former);
        throw error;
      }
      isCut = true;
      end += lines.length;
      return true;
    },
    async replace(lines, archive) {
      await putBack();
      await removeIfThere(next);
      let written = 0;
      const write = async (text: string) => {
        await files.write(next, text, written);
        written += text.length;
      };
      try {
        if (archive) {
          await write(openingLine(0));
          for await (const text of archive) await write(text);
          await files.write(next, openingLine(written), 0);
        }
        for await (const text of lines) await write(text);
        await write(END);
      } catch (error) {
        // If the disk is full, the incomplete file would take the space that the next change needs.
        await removeIfThere(next);
        throw error;
      }
      const isFirst = !(await files.exists(name));
      if (!isFirst) await files.move(name, former);
      try {
        await files.move(next, name);
      } catch (error) {
        // Later lines are appended to the old file.
        isAway = !isFirst;
        await putBack();
        throw error;
      }
      end = written;
      isCut = true;
      return true;
    },
    backUp: () => files.backUp(name),
    hasBackup: files.hasBackup,
    async deleteBackups() {
      await removeIfThere(former);
      await files.deleteBackup();
    },
    readExternalChanges: async () => ({ pieces: [], isAll: false }),
    watch() {},
  };
}
