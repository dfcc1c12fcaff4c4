import { registerDateFormat } from './dateFormatPlugin';

/** Turns "Mai 3" and "3 Mai" into "3. Mai", and "Mai, 2026" into "Mai 2026". */
const toDayFirst = (pattern: string, dayPattern: string) =>
  pattern
    .replace(
      /\bDD? (MMMM?)|(MMMM?) DD?\b/,
      (_, after = '', before = '') => `${dayPattern}${after}${before}`,
    )
    .replace(/(MMMM?), YYYY/, '$1 YYYY');

// The pattern before the name of the month. In Hebrew, a prefix is attached to the month.
for (const [language, dayPattern] of Object.entries({
  af: 'D ',
  bg: 'D ',
  cs: 'D. ',
  da: 'D. ',
  de: 'D. ',
  el: 'D ',
  et: 'D. ',
  he: 'D [ב]',
  id: 'D ',
  ms: 'D ',
  nb: 'D. ',
  nl: 'D ',
  pl: 'D ',
  ro: 'D ',
  ru: 'D ',
  sk: 'D. ',
  sl: 'D. ',
  sv: 'D ',
  tr: 'D ',
  uk: 'D ',
})) {
  registerDateFormat(language, pattern => toDayFirst(pattern, dayPattern));
}

/** French and Italian have no comma after the weekday, as in "lun. 2 mars". */
const withoutComma = (pattern: string) => pattern.replace(/(dddd?), /, '$1 ');

// Only the first day of a month has a suffix: "1er mars", "2 mars".
registerDateFormat('fr', (pattern, day) =>
  withoutComma(toDayFirst(pattern, day === 1 ? 'D[er] ' : 'D ')),
);
registerDateFormat('it', pattern => withoutComma(toDayFirst(pattern, 'D ')));
for (const language of ['es', 'es-mx', 'pt', 'pt-br']) {
  registerDateFormat(language, pattern =>
    toDayFirst(pattern, 'D ')
      .replace('D MMMM', 'D [de] MMMM')
      .replace('MMMM YYYY', 'MMMM [de] YYYY'),
  );
}
// "3. toukokuuta", or "3.5." with an abbreviated month. No commas.
registerDateFormat('fi', pattern =>
  toDayFirst(pattern, 'D. ')
    .replace('D. MMMM', 'D. MMMM[ta]')
    .replace(/D\. MMM\b/, 'D.M.')
    .replace('M. YYYY', 'M.YYYY')
    .replace(/,/g, ''),
);
// The year ends with a period.
registerDateFormat('sr-cyrl', pattern =>
  toDayFirst(pattern, 'D. ').replace(/(MMM) YYYY/, '$1 YYYY.'),
);
registerDateFormat('ar', pattern => toDayFirst(pattern, 'D ').replace(/, /g, '، '));
registerDateFormat('th', pattern => toDayFirst(pattern, 'D ').replace(/, /g, ' '));
// Months are numbers, so a comma separates the year: "3 tháng 5, 2026".
registerDateFormat('vi', pattern => toDayFirst(pattern, 'D ').replace(/(MMMM?) YYYY/, '$1, YYYY'));
