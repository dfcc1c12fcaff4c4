import { type InterfaceTexts, type TextKey } from './buildTranslations';

export type Texts = Map<string, string>;

interface TextTree {
  [key: string]: string | TextTree;
}

export const listTexts = (table: InterfaceTexts): Texts => new Map(entries(table as TextTree, ''));

const entries = (tree: TextTree, path: string): [string, string][] =>
  Object.entries(tree).flatMap(([name, value]): [string, string][] =>
    typeof value === 'string' ? [[path + name, value]] : entries(value, `${path}${name}.`),
  );

const joinMatches = (text: string, pattern: RegExp): string =>
  (text.match(pattern) ?? []).sort().join('');

const TAG_PAIR = /<(\w+)>([^<>]*)<\/\1>/g;
const listTags = (text: string): string => joinMatches(text.replace(TAG_PAIR, '<$1>'), /<\w+>/g);

const allowedIfInEnglish = (pattern: RegExp) => (text: string, english: string) =>
  !pattern.test(text) || pattern.test(english);

/** Rules that compare a translation with the English text. */
const textRules = {
  placeholders: (text: string, english: string) =>
    joinMatches(text, /\{\{.*?\}\}/g) === joinMatches(english, /\{\{.*?\}\}/g),
  // Unclosed and nested tags remain after all pairs are removed.
  tags: (text: string, english: string) =>
    listTags(text) === listTags(english) && !/<\/?\w+>/.test(text.replace(TAG_PAIR, '')),
  lineBreaks: (text: string, english: string) =>
    joinMatches(text, /\n/g) === joinMatches(english, /\n/g),
  emoji: (text: string, english: string) => {
    const emoji = /[\p{Extended_Pictographic}\u200d\ufe0f]/gu;
    return joinMatches(text, emoji) === joinMatches(english, emoji);
  },
  leadingSpace: allowedIfInEnglish(/^\s/),
  trailingSpace: allowedIfInEnglish(/\s$/),
  // Similar letters of another alphabet are easily mistyped, and confuse screen readers.
  oneAlphabet: (text: string) =>
    !/\p{sc=Latin}[\p{sc=Cyrillic}\p{sc=Greek}]|[\p{sc=Cyrillic}\p{sc=Greek}]\p{sc=Latin}/u.test(
      text,
    ),
  // Browsers and phones derive the direction of a text from its first letter.
  firstLetter: (text: string) =>
    !/^\P{L}*\p{sc=Latin}.*[\p{sc=Arabic}\p{sc=Hebrew}]/mu.test(
      text.replace(/\{\{.*?\}\}|<.*?>/g, ''),
    ),
  notEmpty: (text: string) => text.trim() !== '',
};

type TextRule = keyof typeof textRules;

/** Translations that break a rule intentionally, from the `exceptions.ts` of a language. */
export type TextExceptions = Partial<Record<TextRule, TextKey[]>>;

/** Texts that mention a button, and the title of that button. */
const QUOTED_BUTTONS: [TextKey, TextKey][] = [
  ['updateDetailsDescription', 'updateDetails'],
  ['meal.wantToRefineYourResult', 'meal.fixResult'],
];

export function findTranslationErrors(
  texts: Texts,
  english: Texts,
  exceptions: TextExceptions,
): string[] {
  const errors = [
    ...[...english.keys()].filter(key => !texts.has(key)).map(key => `${key} is missing`),
    ...[...texts.keys()].filter(key => !english.has(key)).map(key => `${key} isn't in English`),
  ];

  for (const [rule, followsRule] of Object.entries(textRules) as [
    TextRule,
    typeof textRules.tags,
  ][]) {
    const exceptedKeys = new Set<string>(exceptions[rule]);
    for (const [key, text] of texts) {
      const isValid = followsRule(text, english.get(key) ?? text);
      if (!isValid && !exceptedKeys.has(key)) errors.push(`${key} breaks "${rule}": ${text}`);
      if (isValid && exceptedKeys.has(key))
        errors.push(`${key} is a needless exception from "${rule}"`);
    }
  }

  for (const [key, button] of QUOTED_BUTTONS) {
    const name = texts.get(button) ?? '';
    if (!texts.get(key)?.includes(name)) errors.push(`${key} doesn't name the button "${name}"`);
  }

  // `InstructionsCard` uses the texts of a dish's steps as React keys.
  const steps = new Set<string>();
  for (const [key, text] of texts) {
    const dish = /^mealPlanCatalog\.\w+\.steps\./.exec(key)?.[0];
    if (dish && steps.has(dish + text)) errors.push(`${key} repeats a step: ${text}`);
    if (dish) steps.add(dish + text);
  }

  return errors;
}
