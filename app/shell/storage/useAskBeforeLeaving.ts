/** Phones close apps without a question. */
export function useAskBeforeLeaving(_isUnsaved: boolean) {}
