import { DISHES } from './dishes.mjs';
import { FOODS, foodsByName } from './foods.mjs';
import { capitalize } from './names.mjs';
import { STOP_WORD, createPhraseMatcher } from './phraseMatcher.mjs';

const wordsIn = text => text.trim().split(/\s*,\s*/);

const parseNumberTable = text =>
  Object.fromEntries(
    wordsIn(text).map(entry => {
      const [, word, number] = /^(.+) (\S+)$/.exec(entry);
      return [word, Number(number)];
    }),
  );

export const NUMBERS = parseNumberTable(`
one 1, two 2, three 3, four 4, five 5, six 6, seven 7, eight 8, nine 9, ten 10, eleven 11, twelve 12, fifteen 15,
twenty 20, thirty 30, forty 40, fifty 50, sixty 60, seventy 70, eighty 80, ninety 90,
 one hundred 100, one hundred fifty 150, one hundred and fifty 150, two hundred 200,
two hundred fifty 250, two hundred and fifty 250, three hundred 300, three hundred and fifty 350, four hundred 400,
five hundred 500, couple 2, few 3, several 4,
one and a half 1.5`);
const FEW = ['few', 'several'];
/** Factors for "more rice". In "one more egg" and "one less", they only determine the direction. */
export const CHANGES = parseNumberTable(
  'more 1.5, extra 1.5, additional 1.5, another 1.5, less 0.5, fewer 0.5',
);
const MULTIPLIERS = { hundred: 100, dozen: 12 };
/** Fractions and multiples, of one piece or of the previous amount. */
const FRACTIONS = {
  third: 1 / 3,
  ...parseNumberTable(`
half 0.5, quarter 0.25, double 2, twice 2, twice as much 2, triple 3, didn't finish 0.5,
didn't finish all 0.5, part of 0.5, not the whole 0.5, not all 0.5, most of 0.8`),
};
const SIZES = parseNumberTable(`
medium 1, regular 1, small 0.75, smaller 0.75, little 0.75, large 1.25, larger 1.25, big 1.25, grande 1.25, mini 0.5,
tiny 0.5, huge 1.5`);

/** "80 %" is a fraction of a meal, but "cream 30 %" is its fat content. */
const PERCENT = { fraction: 0.01, isPercent: true };

/** Units that don't depend on the food, in grams or millilitres. */
export const EXACT_UNITS = parseNumberTable(`
g 1, gr 1, metric pound 500, gram 1, gramme 1, dag 10, dkg 10, hg 100, kg 1000, kilo 1000, kilogram 1000, oz 28.35, ounce 28.35, lb 453.6, lbs 453.6, pound 453.6,
ml 1, cc 1, milliliter 1, millilitre 1, cl 10, dl 100, l 1000, liter 1000, litre 1000`);

/** Default weights of household measures, for foods that don't define their own. */
export const MEASURES = parseNumberTable(`
cup 200, glass 250, mug 300, bottle 500, can 330, pint 500, tbsp 15, tsp 5, bowl 300, plate 300, slice 30, handful 30,
scoop 30, pinch 1, splash 30, drop 1, spoon 15, bite 15, sip 20, cube 10, square 6, ring 10, stick 10, strip 15,
wedge 25, leaf 5, knob 10, dollop 15, squeeze 5, crumb 1, ladle 150, skewer 75`);
const MEASURE_SYNONYMS = {
  tbsp: 'tablespoon',
  spoon: 'spoonful',
  tsp: 'teaspoon, drizzle',
  kcal: 'calorie, cal, kilocalorie',
  bite: 'mouthful, nibble, forkful, taste, corner, edge',
  sip: 'gulp, swig',
  bag: 'packet, pack, package, box, carton, jar, pouch, sachet',
  pinch: 'sprinkle',
  bit: 'a little, a little bit, a bit, a touch, a small amount, hardly any',
  can: 'tin',
  splash: 'dash',
  portion: 'serving, helping',
  plate: 'plateful',
};

/** Words with a grammatical role, by role. */
const KEYWORDS = {
  and: 'and, plus, then, but, &, +',
  also: 'also, too, as well',
  with: 'with, in, over, for, topped with, served with',
  or: 'or, nor',
  meal: 'breakfast, lunch, dinner, supper, snack',
  of: 'of',
  on: 'on',
  a: 'a, an',
  half: 'and a half',
  without: `
without, no, not, minus, hold the, skip the, leave out, left out, left off, left it out, left it off, leave off,
take out, take off, take away, picked out, picked off, remove, removed, delete, skip, skipped, forget the, scrap the,
except, excluding, did not, had not, was not, were not, do not, didn't, hadn't, wasn't, weren't, isn't, aren't, never, none of, zero`,
  instead: 'instead of, rather than, in place of',
  is: `
this is, it's, it is, it was, no it was, no there were, that's, that is, that was, these are, they were, was, were,
turned out to be, instead`,
  add: 'add',
  only: 'only, just, nothing but',
  leftover: 'left',
  // These introduce a time or place.
  after: 'after, before, at, from, by, while, during',
  replace: 'replace, swap, change',
};

const STOP_WORDS = `
the, some, my, our, i, we, me, i've, had, have, ate, eat, eaten, drank, drink, made, really, actually,
is, there, there was, there were, there is, there are, it, that, this, them, to, about, around, approx, approximately, roughly,
maybe, x, each, fresh, cooked, grilled, baked, roasted, steamed, boiled, homemade, plain, hot, cold, warm, leftovers,
today, yesterday, tonight, for, please, thanks,
hello, hi, hey, ok, okay, well, um, uh, er, i think, think, guess, probably, kind of, sort of, you know, got, having, eating, drinking, extra virgin, make it, make that, no make that, no make it, no i had, no wait, everything, like, more like, whole, entire, full, sweet, on the side, chunks, cone, so, amount, finished, weighed, in total, in all, altogether, friend, family, home, work, restaurant, sliced, diced, chopped, raw, toasted, organic,
frozen, salted, unsalted, ripe, thinly, spread, delicious, nice,
green, red, white, basmati, jasmine, skinless, boneless, lean, thin crust, deep pan, spicy, crispy, pan fried, air fried, stir fried,
takeaway, takeout, gluten free, dairy free, unsweetened, tinned, shredded, marinated, overnight, sweet chili, sweet chilli, smashed, leftover,
any, mine, managed, managed to eat, on top, on the top, wrong, sorry, oops, nope, i mean, i meant`;

/** All known units. Those without a weight count as one portion. */
const units = new Set([
  ...['piece', 'portion', 'kcal', 'bit', 'times as much'],
  ...Object.keys({ ...MEASURES, ...EXACT_UNITS }),
  ...FOODS.flatMap(food => Object.keys(food.measures)),
]);

/**
 * Whether a compound word that ends in this food can be treated as it ("Weizenbier" is beer). Not
 * for bread, sandwich and salad: their filling matters more.
 */
const canEndCompound = food => !/bread|sandwich|salad/.test(food.names[0]);

/** A plural without a number counts as two. */
const PLURAL_EGGS = ['eggs', 'boiled eggs', 'hard boiled eggs', 'poached eggs', 'fried eggs'];

const meaningsOf = (key, table) =>
  Object.entries(table).map(([word, value]) => [word, { [key]: value }]);
const synonymsFor = (key, table) =>
  Object.entries(table).flatMap(([value, words]) =>
    wordsIn(words).map(word => [word, { [key]: value }]),
  );

export const readFoodWords = createPhraseMatcher([
  ...wordsIn(STOP_WORDS).map(phrase => [phrase, STOP_WORD]),
  // "No, it was rice" has no negated food, unlike "no rice".
  ['no,', STOP_WORD],
  ...[...units].map(unit => [unit, { unit }]),
  ...synonymsFor('unit', MEASURE_SYNONYMS),
  ...meaningsOf('number', NUMBERS),
  ...FEW.map(word => [word, { number: NUMBERS[word], isFew: true }]),
  ...meaningsOf('change', CHANGES),
  ...meaningsOf('times', MULTIPLIERS),
  ...meaningsOf('fraction', FRACTIONS),
  ...['%', 'percent'].map(word => [word, PERCENT]),
  ...['inch', 'cm'].map(word => [word, { isLength: true }]),
  ...meaningsOf('size', SIZES),
  ...synonymsFor('role', KEYWORDS),
  // Punctuation starts a new clause, as "with" does.
  ...[...',;:()、，。'].map(sign => [sign, { role: 'with' }]),
  ...PLURAL_EGGS.map(name => {
    const food = foodsByName.get(name.slice(0, -1));
    return [name, { food: { ...food, portion: 2 * food.portion } }];
  }),
  ...[...FOODS, ...DISHES]
    // Dishes such as "Steak and fries" are parsed as their ingredients.
    .filter(({ names, recipe }) => !recipe || names.length > 1 || !/ (and|with) /.test(names[0]))
    .flatMap(food => {
      const meaning = { food, canEndCompound: canEndCompound(food), isInAnyOrder: true };
      return food.names.map(name => [name, meaning]);
    }),
]);

/** Translates an English name. Returns it unchanged if it isn't a single known food. */
export function translateFoodName(language, name) {
  const [part, ...others] = readFoodWords(name, language);
  return language === 'en' || others.length || !part.name ? name : capitalize(part.name);
}
