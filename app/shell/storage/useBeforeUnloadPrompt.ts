/** Phones close apps without a prompt. */
export function useBeforeUnloadPrompt(_isUnsaved: boolean) {}
