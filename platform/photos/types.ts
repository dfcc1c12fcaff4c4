export interface PhotoSize {
  width: number;
  height: number;
}

/** A decoded image. It uses a lot of memory until it is released. */
export interface LoadedPhoto extends PhotoSize {
  resize(size: PhotoSize): Promise<LoadedPhoto>;
  save(path: string, quality: number): Promise<void>;
  release(): void;
}

/** File access for photos. Paths are absolute, without `file://`. */
export interface PhotoFiles {
  documentFolder: string;
  /** Where the camera and the photo picker leave temporary files. */
  temporaryFolders: string[];
  ensureFolder(path: string): Promise<void>;
  exists(path: string): Promise<boolean>;
  /** Returns the paths of the folder's files, or an empty list if there is no folder. */
  list(folder: string): Promise<string[]>;
  remove(path: string): Promise<void>;
  load(uri: string): Promise<LoadedPhoto>;
}
