import { Pictures } from '@/app/assets/pictures';
import { Character } from '@/app/state/userProperties/enums';

const { backgrounds, ...images } = Pictures.mascots;

interface Mascot {
  character: Character;
  image: number;
  backgroundImage: number;
  isGift: boolean;
}

const mascot = (character: Character, name: keyof typeof backgrounds, isGift = false): Mascot => ({
  character,
  image: images[name],
  backgroundImage: backgrounds[name],
  isGift,
});

export const characters: readonly Mascot[] = [
  mascot(Character.zavevi, 'zavevi'),
  mascot(Character.robbin, 'robbin', true),
  mascot(Character.bamboo, 'bamboo'),
  mascot(Character.whisky, 'whisky'),
  mascot(Character.kurwin, 'kurwin'),
  mascot(Character.cappy, 'cappy'),
  mascot(Character.blobbo, 'blobbo'),
];
