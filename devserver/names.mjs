export const capitalized = text => text[0].toUpperCase() + text.slice(1);

/** A name that stands after another word; nouns in German stay as they are. */
export const lowercaseFirst = (text, language) =>
  language === 'de' ? text : text[0].toLowerCase() + text.slice(1);

/** Several names as one: "Eggs, Toast and Butter", or the first of very many. */
export function formatList(names, language = 'en') {
  if (names.length > 4) {
    return names.slice(0, 3).join(', ') + (language === 'en' ? ' and more' : ' …');
  }
  // Without a comma before "and".
  const locale = language === 'en' ? 'en-GB' : language.replace('_', '-');
  return new Intl.ListFormat(locale).format(names);
}
