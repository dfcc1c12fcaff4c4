export interface StoredLog {
  /** All complete lines, except those in the archive. */
  lines: string;
  /** Lines that are only read on demand. Reading blocks the app. */
  archive?: {
    read(from: number, to: number): string;
    /** Returns the whole log, including the archive. */
    readAll(): string;
  };
  /** The length of the lines that were added since the log was last replaced. */
  appendedLength: number;
  /** Whether these are only the changes since the last read. Not if another tab replaced the log. */
  areChanges?: boolean;
  /** Whether the device has lost a part of the log, or all of it. */
  isDamaged?: boolean;
}

/** The texts of a new log, in parts. */
export interface NewLog {
  lines: string[];
  archive: string[];
}

/** A text of lines that grows at its end. An incomplete line of a killed app is ignored. */
export interface LogStorage {
  /** Whether anything was ever stored. Throws if that can't be determined. */
  exists(): Promise<boolean>;
  /**
   * Returns the whole log or, on request, only what other tabs have added to it. Resolves to
   * undefined if the browser blocks storage, so that nothing can be saved.
   */
  read(onlyChanges?: boolean): Promise<StoredLog | undefined>;
  /** Resolves to false if another browser tab has written since the last read. */
  append(lines: string): Promise<boolean>;
  /**
   * Writes a new log beside the current one, which can still be appended to. The returned function
   * adds the last lines and replaces the current log. It resolves to false like `append`.
   */
  replace(log: NewLog): Promise<(lastLines: string) => Promise<boolean>>;
  /** Deletes what is left of earlier logs. */
  deleteOldLogs(): Promise<void>;
  /** Calls the listener when another tab has written. */
  watch(onExternalChange: () => void): void;
}
