import { type TFunction } from 'i18next';
import { Pictures } from '@/app/assets/pictures';
import { type StoriesGroup } from '@/app/ui/stories';

type StoryNumber = 1 | 2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10;

/** In the order in which they are offered. */
const CATALOGUE: { n: StoryNumber; id: string; slides: number; backgroundColor: string }[] = [
  { n: 1, id: 'sugar', slides: 5, backgroundColor: 'rgba(252, 237, 182, 1)' },
  { n: 2, id: 'fastingFacts', slides: 5, backgroundColor: 'rgba(196, 243, 185, 1)' },
  { n: 3, id: 'eatThoseYouLove', slides: 6, backgroundColor: 'rgba(231, 215, 255, 1)' },
  { n: 4, id: 'smartSnack', slides: 5, backgroundColor: 'rgba(208, 242, 251, 1)' },
  { n: 5, id: 'breakYourFast', slides: 5, backgroundColor: 'rgba(200, 244, 215, 1)' },
  { n: 6, id: 'boostYourSelfEsteem', slides: 6, backgroundColor: 'rgba(254, 224, 217, 1)' },
  { n: 7, id: 'groceryShop', slides: 6, backgroundColor: 'rgba(191, 247, 242, 1)' },
  { n: 8, id: 'skipBreakfast', slides: 6, backgroundColor: 'rgba(255, 217, 255, 1)' },
  { n: 9, id: 'goodToDrink', slides: 6, backgroundColor: 'rgba(255, 225, 184, 1)' },
  { n: 10, id: 'bodyAndMind', slides: 5, backgroundColor: 'rgba(214, 251, 208, 1)' },
];

/** A slide has one paragraph, or two or three that are numbered. */
const PARAGRAPHS = ['text', 'textOne', 'textTwo', 'textThree'];

export interface Story extends StoriesGroup {
  id: string;
  title: string;
  /** On its card. */
  image: number;
}

/** The stories in the language of `t`: a cover each, and its slides. */
export const getStories = (t: TFunction): Story[] =>
  CATALOGUE.map(({ n, id, slides, backgroundColor }) => {
    const title = t(`stories.${n}.title`);
    // Not every slide has every paragraph, so no type names their keys.
    const read = (key: string): string => t(key as 'save', { defaultValue: '' });
    const pages = Array.from({ length: slides }, (_, at) => ({
      image: Pictures.stories.pages[`story${n}`],
      title: read(`stories.${n}.slides.${at + 1}.title`),
      descriptions: PARAGRAPHS.map(name => read(`stories.${n}.slides.${at + 1}.${name}`)).filter(
        Boolean,
      ),
    }));

    return {
      id,
      title,
      backgroundColor,
      image: Pictures.stories.cards[`story${n}`],
      textColor: '#222222',
      buttonBackgroundColor: '#0000001F',
      statusBarColor: 'dark',
      stories: [{ image: Pictures.stories.covers[`story${n}`], title }, ...pages],
    };
  });

/** Those that haven't been seen to their end come first. */
export function sortStoriesByViews<Group extends { id: string }>(
  stories: readonly Group[],
  viewed: readonly string[] = [],
): Group[] {
  const isViewed = ({ id }: Group) => viewed.includes(id);
  return [...stories.filter(story => !isViewed(story)), ...stories.filter(isViewed)];
}
