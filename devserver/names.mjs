export const capitalize = text => text[0].toUpperCase() + text.slice(1);

/** Formats "Eggs, Toast and Butter". Long lists are shortened. */
export function formatList(names, language = 'en') {
  if (names.length > 4) {
    return names.slice(0, 3).join(', ') + (language === 'en' ? ' and more' : ' …');
  }
  // British English has no comma before "and".
  const locale = language === 'en' ? 'en-GB' : language.replace('_', '-');
  return new Intl.ListFormat(locale).format(names);
}
