import { type Allergen, ALLERGENS, ALLERGEN_FREE_LABELS } from '@/app/state/meals/allergens';
import { type MealDietaryTag, MealDietaryTagStatus } from '@/app/state/meals/types';
import { type TextKey } from '@/app/locales/buildTranslations';
import { EatingStyle, type FoodAllergy } from '@/app/state/userProperties/enums';

const { verified, attention, notChecked } = MealDietaryTagStatus;

const DIET_TAG_TITLES = [
  'Vegan',
  'Vegetarian',
  'Pescatarian',
  'Meat',
  'Fish',
  'Animal products',
] as const;

const TAG_TITLES: unknown[] = [...DIET_TAG_TITLES, ...ALLERGENS];
const STATUSES: unknown[] = Object.values(MealDietaryTagStatus);

/** One diet and all allergens. */
const DIETARY_TAGS_COUNT = 1 + ALLERGENS.length;

/** Replaces the tags that couldn't be checked. */
export const UNDETECTED_DIETARY_TAG = {
  title: 'Ingredients undetected',
  status: notChecked,
} as const satisfies MealDietaryTag;

type ChipTitle =
  | (typeof DIET_TAG_TITLES)[number]
  | Allergen
  | (typeof ALLERGEN_FREE_LABELS)[Allergen]
  | typeof UNDETECTED_DIETARY_TAG.title;

/** Tag as the user sees it. */
interface Chip extends MealDietaryTag {
  title: ChipTitle;
}

export const TAG_TEXT_KEYS: Record<ChipTitle, TextKey> = {
  'Animal products': 'dietaryBadgesModal.animalProducts',
  Meat: 'dietaryBadgesModal.meat',
  Fish: 'dietaryBadgesModal.fish',
  Vegan: 'foodPreferences.eatingStyle.Vegan',
  Vegetarian: 'foodPreferences.eatingStyle.Vegetarian',
  Pescatarian: 'foodPreferences.eatingStyle.Pescatarian',
  Lactose: 'foodPreferences.allergies.Lactose',
  Gluten: 'foodPreferences.allergies.Gluten',
  Nuts: 'foodPreferences.allergies.Nuts',
  'Lactose free': 'onboarding.pagesUpdated.dietaryRestriction.lactoseFree',
  'Gluten free': 'onboarding.pagesUpdated.dietaryRestriction.glutenFree',
  'Nut free': 'onboarding.pagesUpdated.dietaryRestriction.nutFree',
  'Ingredients undetected': 'dietaryBadgesModal.ingredientsUndetected',
};

/** The first entry that contains one of the food's tags applies. */
const DIET_CHIPS: Record<EatingStyle, [foodTags: string[], chip: Chip][]> = {
  [EatingStyle.everything]: [],
  [EatingStyle.vegan]: [
    [
      ['Animal products', 'Meat', 'Fish', 'Vegetarian', 'Pescatarian'],
      { title: 'Animal products', status: attention },
    ],
    [['Vegan'], { title: 'Vegan', status: verified }],
  ],
  [EatingStyle.vegetarian]: [
    [['Meat'], { title: 'Meat', status: attention }],
    [['Fish', 'Pescatarian'], { title: 'Fish', status: attention }],
    [['Vegan', 'Vegetarian'], { title: 'Vegetarian', status: verified }],
  ],
  [EatingStyle.pescatarian]: [
    [['Meat'], { title: 'Meat', status: attention }],
    [['Vegan', 'Vegetarian', 'Pescatarian', 'Fish'], { title: 'Pescatarian', status: verified }],
  ],
};

function isDietaryTag(value: unknown): value is MealDietaryTag {
  const { title, status } = Object(value) as Record<string, unknown>;
  return TAG_TITLES.includes(title) && STATUSES.includes(status);
}

/** Returns the list if it has one diet and each allergen exactly once. */
export function getValidDietaryTags(value: unknown): MealDietaryTag[] | undefined {
  if (!Array.isArray(value) || value.length !== DIETARY_TAGS_COUNT) return undefined;
  if (!value.every(isDietaryTag)) return undefined;
  const hasTitle = (title: string) => value.some(tag => tag.title === title);
  const isComplete = ALLERGENS.every(hasTitle) && DIET_TAG_TITLES.filter(hasTitle).length === 1;
  return isComplete ? value : undefined;
}

/** The tags that matter to this user. Warnings are shown even if other tags are unchecked. */
export function getDisplayedTags(
  tags: MealDietaryTag[],
  eatingStyle: EatingStyle,
  foodAllergies: FoodAllergy[],
): Chip[] {
  const checkedTags = tags.filter(tag => tag.status !== notChecked);
  const diet = DIET_CHIPS[eatingStyle]?.find(([foodTags]) =>
    checkedTags.some(tag => foodTags.includes(tag.title)),
  );
  const chips = [
    ...(diet ? [diet[1]] : []),
    ...ALLERGENS.filter(allergen => foodAllergies.includes(allergen)).flatMap(allergen => {
      const freeLabel = ALLERGEN_FREE_LABELS[allergen];
      const found = checkedTags.filter(({ title }) => title === allergen || title === freeLabel);
      if (found.some(tag => tag.status === attention))
        return { title: allergen, status: attention };
      // Food without nuts has "Nuts" as verified, or "Nut free" if it is from the meal plan.
      return found.length > 0 ? { title: freeLabel, status: verified } : [];
    }),
  ];
  if (checkedTags.length === tags.length) return chips;
  return [...chips.filter(chip => chip.status === attention), UNDETECTED_DIETARY_TAG];
}
