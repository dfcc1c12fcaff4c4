import { type LineStorage } from './types';

/** The few things that a line file needs of a device's files; texts are plain ASCII. */
export interface Files {
  exists(name: string): Promise<boolean>;
  size(name: string): Promise<number>;
  /** Hands over a file's text in one piece or several. */
  read(name: string, take: (text: string) => void): Promise<void>;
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

  async function readLines(take: (lines: string) => void) {
    end = 0;
    let rest = '';
    const takeText = (text: string) => {
      const cut = text.lastIndexOf('\n') + 1;
      if (cut > 0) {
        const lines = rest + text.slice(0, cut);
        rest = '';
        end += lines.length;
        take(lines);
      }
      rest += text.slice(cut);
    };
    if (await files.exists(name)) await files.read(name, takeText);
    isCut = rest === '';
  }

  /** Whether all that `replace` wrote is there. */
  async function isWhole() {
    let [hasEnd, hasGap] = [false, false];
    await readLines(lines => {
      if (hasEnd) return;
      const written = lines.split(END, 1)[0] ?? '';
      hasEnd = written !== lines;
      hasGap ||= written.includes('\0');
    });
    return hasEnd && !hasGap;
  }

  /** A swap takes the old file away only once the new one is complete. */
  async function finishSwap() {
    if (await files.exists(name)) await removeIfThere(next);
    else if (await files.exists(next)) await files.move(next, name);
  }

  async function dropFormer() {
    if (!(await files.exists(former))) return;
    if (await isWhole()) await files.remove(former);
    else await files.move(former, name);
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
    async read(take) {
      await finishSwap();
      await dropFormer();
      await readLines(take);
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
    readNews: async () => ({ pieces: [], isAll: false }),
    watch() {},
  };
}
