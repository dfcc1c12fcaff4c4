import dayjs, { type PluginFunc } from 'dayjs';

type Rewrite = (pattern: string, dayOfMonth: number) => string;

const rewrites = new Map<string, Rewrite>();

/** Registers a function that rewrites the date patterns of a Day.js locale. */
export const registerDateFormat = (language: string, rewrite: Rewrite) =>
  void rewrites.set(language, rewrite);

/** Numeric patterns aren't rewritten. */
const hasWords = (pattern: string) => /MMM|, | A/.test(pattern);

const dateOrder: PluginFunc = (_, { prototype }) => {
  const format = prototype.format;
  prototype.format = function (pattern) {
    const rewrite = rewrites.get(this.locale());
    const isTurned = rewrite && pattern && hasWords(pattern);
    return format.call(this, isTurned ? rewrite(pattern, this.date()) : pattern);
  };
};

dayjs.extend(dateOrder);
