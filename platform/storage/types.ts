/** A long text that is there in stretches. */
export interface RangeReader {
  length: number;
  read(from: number, to: number): Promise<string>;
  /** Waits for the device: for what is needed before it could be read behind. */
  readSync(from: number, to: number): string;
  /** Whether the device has lost some of it, or all: what is read may be short. */
  isDamaged?: boolean;
}

/** What long lines say, where a device had the time to parse them before the app could. */
export type ParsedLines = Map<string, unknown>;

/** All lines, in order; those that `replace` has put into the archive stay where they are until asked for. */
export interface Stored {
  lines: string[];
  archive?: RangeReader;
  parsed?: ParsedLines;
  /** Whether the device has lost some of the lines; with none left, everything. */
  isIncomplete?: boolean;
  /** Whether the device lets the app store nothing: it needn't try. */
  isForbidden?: boolean;
}

/** A text in pieces, which may still have to be made. */
export type Pieces = Iterable<string> | AsyncIterable<string>;

/** A text of whole lines that grows at its end; what a killed app left half-written is no line. */
export interface AppendOnlyStorage {
  /** Whether anything was ever stored. Throws when the device doesn't say. */
  exists(): Promise<boolean>;
  read(): Promise<Stored>;
  /** Adds lines, unless somebody else did since the last reading: false, and `readExternalChanges` is due. */
  append(lines: string): Promise<boolean>;
  /**
   * Puts new lines in the place of all, at once; false as in `append`. Those of the
   * `archive` are taken first, and needn't be read together with the others.
   */
  replace(lines: Pieces, archive?: Pieces): Promise<boolean>;
  /** Keeps one copy of what is stored now, whatever happens to it later; an earlier one goes. */
  backUp(): Promise<void>;
  /** Whether there is such a copy. */
  hasBackup(): Promise<boolean>;
  /** Deletes what `backUp` kept, and whatever else is left of earlier lines. */
  deleteBackups(): Promise<void>;
  /**
   * Whether the device fails to open what is stored, and could store anew elsewhere. `switchToFallback` does;
   * should the device find the old text again, it is brought in as news.
   */
  canUseFallback?(): boolean;
  switchToFallback?(): void;
  /** What others added since the last reading, or all when they replaced it. */
  readExternalChanges(): Promise<{ pieces: string[]; isAll: boolean; isIncomplete?: boolean }>;
  /** Calls when others have written. */
  watch(onExternalChange: () => void): void;
}
