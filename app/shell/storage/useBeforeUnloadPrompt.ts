/** Phones close apps without a question. */
export function useBeforeUnloadPrompt(_isUnsaved: boolean) {}
