/** A text of whole lines that grows at its end; what a killed app left half-written is no line. */
export interface LineStorage {
  /** Whether anything was ever stored. Throws when the device doesn't say. */
  exists(): Promise<boolean>;
  /** Hands over all lines, in pieces: a long text needn't be in memory whole. */
  read(take: (lines: string) => void): Promise<void>;
  /** Adds lines, unless somebody else did since the last reading: false, and `readNews` is due. */
  append(lines: string): Promise<boolean>;
  /** Puts new lines in the place of all, at once; false as in `append`. */
  replace(pieces: AsyncIterable<string>): Promise<boolean>;
  /** Keeps what is stored now, whatever happens to it later. */
  setAside(): Promise<void>;
  /** What others added since the last reading, or all when they replaced it. */
  readNews(): Promise<{ pieces: string[]; isAll: boolean }>;
  /** Calls when others have written. */
  watch(onNews: () => void): void;
}
