/*
 * Builds the list of mascots with their images for the `Characters` screen.
 */
import { Images } from '@/app/assets/images';
import { Character } from '@/app/state/userProperties/enums';

const { backgrounds, ...images } = Images.mascots;

/**
 * The order of the cards. The first name is also the fallback of `Characters`.
 */
const NAMES = ['zavevi', 'robbin', 'bamboo', 'whisky', 'kurwin', 'cappy', 'blobbo'] as const;

export const characters = NAMES.map(name => ({
  character: Character[name],
  image: images[name],
  backgroundImage: backgrounds[name],
  isGift: name === 'robbin',
}));
