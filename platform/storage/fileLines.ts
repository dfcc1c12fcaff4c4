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

export function fileLines(name: string, files: Files): LineStorage {
  const next = `${name}.next`;
  /** Where the last whole line ends. */
  let end = 0;
  let isCut = false;

  async function removeNext() {
    if (await files.exists(next)) await files.remove(next);
  }

  /** A swap deletes the old file only once the new one is complete. */
  async function finishSwap() {
    if (await files.exists(name)) await removeNext();
    else if (await files.exists(next)) await files.move(next, name);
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
      return (await files.exists(name)) || (await files.exists(next));
    },
    async read() {
      await finishSwap();
      const text = (await files.exists(name)) ? await files.read(name) : '';
      end = text.lastIndexOf('\n') + 1;
      isCut = end === text.length;
      return isCut ? text : text.slice(0, end);
    },
    async append(lines) {
      await cutHalfWritten();
      isCut = false;
      await files.write(name, lines, end);
      isCut = true;
      end += lines.length;
      return true;
    },
    async replace(pieces) {
      await removeNext();
      let written = 0;
      try {
        for await (const piece of pieces) {
          await files.write(next, piece, written);
          written += piece.length;
        }
      } catch (error) {
        // On a full disk the half-written file would take the room that the next change needs.
        await removeNext();
        throw error;
      }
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
