import { Directory, File, Paths } from 'expo-file-system';
import { ImageManipulator, type ImageRef, SaveFormat } from 'expo-image-manipulator';
import { toPath, toUri } from './photoPaths';
import { type LoadedPhoto, type PhotoFiles } from './types';

const pathOf = ({ uri }: Directory) => toPath(uri).replace(/\/$/, '');

const cache = pathOf(Paths.cache);

const toLoaded = (image: ImageRef): LoadedPhoto => ({
  width: image.width,
  height: image.height,
  resize: async size =>
    toLoaded(await ImageManipulator.manipulate(image).resize(size).renderAsync()),
  async save(path, quality) {
    const saved = await image.saveAsync({ format: SaveFormat.JPEG, compress: quality });
    await new File(saved.uri).move(new File(toUri(path)));
  },
  release: () => image.release(),
});

export const photoFiles: PhotoFiles = {
  documentFolder: pathOf(Paths.document),
  // iOS has a second temporary folder, next to `Library`.
  temporaryFolders: [cache, cache.replace(/\/Library\/Caches$/, '/tmp')],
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
  load: async uri => toLoaded(await ImageManipulator.manipulate(uri).renderAsync()),
};
