/** Tells the browser which voice reads the page aloud, and how its characters and lines are set. */
export function setPageLanguage(language: string) {
  globalThis.document?.documentElement.setAttribute('lang', language);
}
