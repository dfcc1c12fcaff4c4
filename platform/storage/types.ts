/** A long text that is read in ranges. */
export interface RangeReader {
  length: number;
  read(from: number, to: number): Promise<string>;
  /** Blocks the app. Only for data that is needed before `read` has loaded it. */
  readSync(from: number, to: number): string;
  /** Whether part of the text was lost. Reads may return less than requested. */
  isDamaged?: boolean;
}

/** Contents of long lines that `public/index.html` parses while the app loads, by the line's text. */
export type ParsedLines = Map<string, unknown>;

/** All lines, in order. Those that `replace` has archived are only read on demand. */
export interface StoredLines {
  lines: string[];
  archive?: RangeReader;
  parsed?: ParsedLines;
  /** Whether some of the lines were lost, or all of them if there are none. */
  isIncomplete?: boolean;
  /** Whether the browser blocks storage, so that nothing can be saved. */
  isForbidden?: boolean;
}

/** A text in parts, which may be generated on demand. */
export type TextChunks = Iterable<string> | AsyncIterable<string>;

/** A text of complete lines that grows at its end. Incomplete lines of a killed app are ignored. */
export interface AppendOnlyStorage {
  /** Whether anything was ever stored. Throws if that can't be determined. */
  exists(): Promise<boolean>;
  read(): Promise<StoredLines>;
  /** Resolves to false if `readExternalChanges` has to be called first. */
  append(lines: string): Promise<boolean>;
  /**
   * Replaces all lines atomically. Resolves to false like `append`. The lines of the `archive` come
   * first and can be read separately.
   */
  replace(lines: TextChunks, archive?: TextChunks): Promise<boolean>;
  /** Copies the stored data before damaged lines are removed. Replaces the previous copy. */
  backUp(): Promise<void>;
  hasBackup(): Promise<boolean>;
  /** Deletes the copy that `backUp` made, and all other remains of earlier lines. */
  deleteBackups(): Promise<void>;
  /**
   * Whether the data can't be opened, but `switchToFallback` could start an empty database. If the
   * old data becomes readable again, `readExternalChanges` returns it.
   */
  canUseFallback?(): boolean;
  switchToFallback?(): void;
  /** Returns the complete lines that other tabs have added, or all lines if they were replaced. */
  readExternalChanges(): Promise<{ chunks: string[]; isFullRead: boolean; isIncomplete?: boolean }>;
  /** Calls the listener when another tab has written. */
  watch(onExternalChange: () => void): void;
}
