import dayjs, { type PluginFunc } from 'dayjs';

/** What languages that put the day before the month write up to its name. */
const dayForms: Record<string, string> = { ar: 'D ', da: 'D. ', de: 'D. ', fr: 'D ', he: 'D [ב]' };

/** Turns "Mai 3" and "3 Mai" into "3. Mai", and "Mai, 2026" into "Mai 2026". */
const toDayFirst = (pattern: string, day: string) =>
  pattern
    .replace(
      /\bDD? (MMMM?)|(MMMM?) DD?\b/,
      (_, after = '', before = '') => `${day}${after}${before}`,
    )
    .replace(/(MMMM?), YYYY/, '$1 YYYY');

const dayFirst: PluginFunc = (_, { prototype }) => {
  const format = prototype.format;
  prototype.format = function (pattern) {
    const language = this.locale();
    const day = dayForms[language];
    const turned = day && pattern?.includes('MMM') ? toDayFirst(pattern, day) : pattern;
    return format.call(this, language === 'ar' ? turned?.replace(/, /g, '، ') : turned);
  };
};

dayjs.extend(dayFirst);
