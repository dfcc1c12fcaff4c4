/** Browsers use the page's language for speech, fonts and line breaks. */
export function setPageLanguage(language: string) {
  globalThis.document?.documentElement.setAttribute('lang', language);
}
