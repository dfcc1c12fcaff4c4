import { Pictures } from '@/app/assets/pictures';
import { Character } from '@/app/state/userProperties/enums';

const { backgrounds, ...images } = Pictures.mascots;

const NAMES = ['zavevi', 'robbin', 'bamboo', 'whisky', 'kurwin', 'cappy', 'blobbo'] as const;

export const characters = NAMES.map(name => ({
  character: Character[name],
  image: images[name],
  backgroundImage: backgrounds[name],
  isGift: name === 'robbin',
}));
