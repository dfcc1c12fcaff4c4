import dayjs, { type PluginFunc } from 'dayjs';

type Rewrite = (pattern: string, dayOfMonth: number) => string;

const rewrites = new Map<string, Rewrite>();

/** Registers a function that rewrites the date patterns of a Day.js locale. */
export const registerDateFormat = (language: string, rewrite: Rewrite) =>
  void rewrites.set(language, rewrite);

/** Numeric patterns, such as those of record keys, aren't rewritten. */
const isDisplayPattern = (pattern: string) => /MMM|, | A/.test(pattern);

const dateOrder: PluginFunc = (_, { prototype }) => {
  const format = prototype.format;
  prototype.format = function (pattern) {
    const rewrite = rewrites.get(this.locale());
    const isRewritten = rewrite && pattern && isDisplayPattern(pattern);
    return format.call(this, isRewritten ? rewrite(pattern, this.date()) : pattern);
  };
};

dayjs.extend(dateOrder);
