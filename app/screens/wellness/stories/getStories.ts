import { type TFunction } from 'i18next';
import { Images } from '@/app/assets/images';
import { type StoriesGroup } from '@/app/ui/stories';

/** In display order. Translations and images use `key`, the store and analytics `id`. */
const STORIES = [
  { key: 1, id: 'sugar', slides: 5, backgroundColor: '#FCEDB6', cardColor: '#F7E3AE' },
  { key: 2, id: 'fastingFacts', slides: 5, backgroundColor: '#C4F3B9', cardColor: '#C6E8AF' },
  { key: 3, id: 'eatThoseYouLove', slides: 6, backgroundColor: '#E7D7FF', cardColor: '#E3CEEC' },
  { key: 4, id: 'smartSnack', slides: 5, backgroundColor: '#D0F2FB', cardColor: '#CFE8EB' },
  { key: 5, id: 'breakYourFast', slides: 5, backgroundColor: '#C8F4D7', cardColor: '#C9E9CA' },
  {
    key: 6,
    id: 'boostYourSelfEsteem',
    slides: 6,
    backgroundColor: '#FEE0D9',
    cardColor: '#F8D7CB',
  },
  { key: 7, id: 'groceryShop', slides: 6, backgroundColor: '#BFF7F2', cardColor: '#C0EDE2' },
  { key: 8, id: 'skipBreakfast', slides: 6, backgroundColor: '#FFD9FF', cardColor: '#F9D0EC' },
  { key: 9, id: 'goodToDrink', slides: 6, backgroundColor: '#FFE1B8', cardColor: '#F7D7AE' },
  { key: 10, id: 'bodyAndMind', slides: 5, backgroundColor: '#D6FBD0', cardColor: '#D4EFC4' },
] as const;

/** A slide has one paragraph, or two or three numbered ones. */
const PARAGRAPHS = ['text', 'textOne', 'textTwo', 'textThree'];

/** A card and the slides that it opens, which are called `stories` in the group. */
export interface Story extends StoriesGroup {
  id: string;
  title: string;
  /** Image of the card. */
  image: number;
  /** Background of the card, matching the edge of its image. */
  cardColor: string;
}

export const getStories = (t: TFunction): Story[] =>
  STORIES.map(({ key, id, slides, backgroundColor, cardColor }) => {
    const title = t(`stories.${key}.title`);
    // Not all slides have all paragraphs, so these keys can't be typed.
    const translate = (textKey: string): string => t(textKey as 'save', { defaultValue: '' });
    const pages = Array.from({ length: slides }, (_, index) => ({
      image: Images.stories.pages[`story${key}`],
      title: translate(`stories.${key}.slides.${index + 1}.title`),
      descriptions: PARAGRAPHS.map(name =>
        translate(`stories.${key}.slides.${index + 1}.${name}`),
      ).filter(Boolean),
    }));

    return {
      id,
      title,
      backgroundColor,
      image: Images.stories.cards[`story${key}`],
      cardColor,
      textColor: '#222222',
      buttonBackgroundColor: '#0000001F',
      statusBarColor: 'dark',
      stories: [{ image: Images.stories.covers[`story${key}`], title }, ...pages],
    };
  });

/** Moves viewed stories to the end. */
export function sortStoriesByViews<Group extends { id: string }>(
  stories: readonly Group[],
  viewed: readonly string[] = [],
): Group[] {
  const isViewed = ({ id }: Group) => viewed.includes(id);
  return [...stories.filter(story => !isViewed(story)), ...stories.filter(isViewed)];
}
