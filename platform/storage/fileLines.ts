import { type LineStorage } from './types';

/** The few things that a line file needs of a device's files; texts are plain ASCII. */
export interface Files {
  exists(name: string): Promise<boolean>;
  size(name: string): Promise<number>;
  read(name: string): Promise<string>;
  /** Writes at a place, creating the file when it's missing. */
  write(name: string, text: string, at: number): Promise<void>;
  /** Takes the place of a file of that name; killed halfway, at least one of the two is there. */
  move(from: string, to: string): Promise<void>;
  copy(from: string, to: string): Promise<void>;
  remove(name: string): Promise<void>;
}

const BLANKS_AT_ONCE = 65536;

/** Stands at the end of what `replace` wrote; to a reader it is a blank line. */
const END = '\t\n';

/** Whether all that `replace` wrote is there. */
function isWhole(text: string) {
  const end = text.indexOf(END);
  return end >= 0 && !text.slice(0, end).includes('\0');
}

export function fileLines(name: string, files: Files): LineStorage {
  const next = `${name}.next`;
  /**
   * What `replace` took the place of, kept until the next reading: a phone that loses its power
   * finds files that were written just before without their contents.
   */
  const former = `${name}.former`;
  /** Where the last whole line ends. */
  let end = 0;
  let isCut = false;

  async function removeIfThere(file: string) {
    if (await files.exists(file)) await files.remove(file);
  }

  const readIfThere = async () => ((await files.exists(name)) ? files.read(name) : '');

  /** A swap takes the old file away only once the new one is complete. */
  async function finishSwap() {
    if (await files.exists(name)) await removeIfThere(next);
    else if (await files.exists(next)) await files.move(next, name);
  }

  async function readWhole() {
    await finishSwap();
    const text = await readIfThere();
    if (!(await files.exists(former))) return text;
    if (isWhole(text)) {
      await files.remove(former);
      return text;
    }
    await files.move(former, name);
    return readIfThere();
  }

  /** Phones can't shorten a file, so a half-written line is blanked. */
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
      const text = await readWhole();
      end = text.lastIndexOf('\n') + 1;
      isCut = end === text.length;
      return isCut ? text : text.slice(0, end);
    },
    async append(lines) {
      await cutHalfWritten();
      isCut = false;
      try {
        await files.write(name, lines, end);
      } catch (error) {
        // On a full disk the room is worth more than the old file.
        await removeIfThere(former);
        throw error;
      }
      isCut = true;
      end += lines.length;
      return true;
    },
    async replace(pieces) {
      await removeIfThere(next);
      let written = 0;
      const write = async (piece: string) => {
        await files.write(next, piece, written);
        written += piece.length;
      };
      try {
        for await (const piece of pieces) await write(piece);
        await write(END);
      } catch (error) {
        // On a full disk the half-written file would take the room that the next change needs.
        await removeIfThere(next);
        throw error;
      }
      if (await files.exists(name)) await files.move(name, former);
      await files.move(next, name);
      end = written;
      isCut = true;
      return true;
    },
    async setAside() {
      await files.copy(name, `${name}.damaged-${Date.now()}`);
    },
    readNews: async () => ({ lines: '', isAll: false }),
    watch() {},
  };
}
