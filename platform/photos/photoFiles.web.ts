import { photoDatabase } from './photoDatabase.web';
import { toPath } from './photoPaths';
import { type LoadedPhoto, type PhotoFiles } from './types';

const DOCUMENTS = '/documents';

const isObjectUrl = (uri: string) => uri.startsWith('blob:');

async function readPhoto(uri: string): Promise<Blob> {
  const path = toPath(uri);
  const photo = path.startsWith(`${DOCUMENTS}/`)
    ? await photoDatabase.read(path)
    : await (await fetch(uri)).blob();
  if (!photo) throw new Error('The photo is not there');
  return photo;
}

const toLoadedPhoto = (bitmap: ImageBitmap): LoadedPhoto => ({
  width: bitmap.width,
  height: bitmap.height,
  async resize({ width, height }) {
    // `high` takes three times as long, without a visible difference at these sizes.
    const size = { resizeWidth: width, resizeHeight: height, resizeQuality: 'medium' } as const;
    return toLoadedPhoto(await createImageBitmap(bitmap, size));
  },
  async save(path, quality) {
    const canvas = new OffscreenCanvas(bitmap.width, bitmap.height);
    canvas.getContext('2d')!.drawImage(bitmap, 0, 0);
    await photoDatabase.write(path, await canvas.convertToBlob({ type: 'image/jpeg', quality }));
  },
  release: () => bitmap.close(),
});

/** Photos are stored in IndexedDB, under paths like those on phones. */
export const photoFiles: PhotoFiles = {
  documentFolder: DOCUMENTS,
  temporaryFolders: [`blob:${globalThis.location?.origin}`],
  ensureFolder: async () => {},
  exists: async path => isObjectUrl(path) || photoDatabase.has(path),
  list: folder => photoDatabase.list(`${folder}/`),
  remove: async path =>
    isObjectUrl(path) ? URL.revokeObjectURL(path) : photoDatabase.remove(path),
  load: async uri => toLoadedPhoto(await createImageBitmap(await readPhoto(uri))),
};
