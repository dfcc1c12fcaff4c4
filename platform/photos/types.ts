export interface PhotoSize {
  width: number;
  height: number;
}

/** A decoded picture. It takes much memory until it is released. */
export interface LoadedPhoto extends PhotoSize {
  resize(size: PhotoSize): Promise<LoadedPhoto>;
  /** Writes it as JPEG. */
  save(path: string, quality: number): Promise<void>;
  release(): void;
}

/** The files of photos. Paths are absolute and stand without "file://". */
export interface PhotoFiles {
  documentFolder: string;
  /** Where cameras and choosers leave photos that nobody else needs. */
  temporaryFolders: string[];
  ensureFolder(path: string): Promise<void>;
  exists(path: string): Promise<boolean>;
  /** The paths of a folder's files; none when there is no folder. */
  list(folder: string): Promise<string[]>;
  remove(path: string): Promise<void>;
  load(uri: string): Promise<LoadedPhoto>;
}
