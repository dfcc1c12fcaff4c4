import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { toPath, toUri } from './photoPaths';
import { type LoadedPhoto, type PhotoFiles } from './types';

const getPath = ({ uri }: Directory) => toPath(uri).replace(/\/$/, '');

const cachePath = getPath(Paths.cache);

const toLoadedPhoto = (image: ImageRef): LoadedPhoto => ({
  width: image.width,
  height: image.height,
  resize: async size =>
    toLoadedPhoto(await ImageManipulator.manipulate(image).resize(size).renderAsync()),
  async save(path, quality) {
    const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
    await new File(saved.uri).move(new File(toUri(path)));
  },
  release: () => image.release(),
});

export const photoFiles: PhotoFiles = {
  documentFolder: getPath(Paths.document),
  // iOS has a second temporary folder, next to `Library`.
  temporaryFolders: [cachePath, cachePath.replace(/\/Library\/Caches$/, '/tmp')],
  async ensureFolder(path) {
    const folder = new Directory(toUri(path));
    if (!folder.exists) folder.create({ intermediates: true });
  },
  exists: async path => new File(toUri(path)).exists,
  async list(path) {
    const folder = new Directory(toUri(path));
    return folder.exists ? folder.list().map(({ name }) => `${path}/${name}`) : [];
  },
  remove: async path => new File(toUri(path)).delete(),
  load: async uri => toLoadedPhoto(await ImageManipulator.manipulate(uri).renderAsync()),
};
