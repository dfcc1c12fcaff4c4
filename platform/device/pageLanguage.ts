/** Only web pages declare a language. */
export function setPageLanguage(_language: string) {}
