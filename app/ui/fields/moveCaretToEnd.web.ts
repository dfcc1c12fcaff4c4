/** Browsers put the caret there when code gives a field the focus. */
export const moveCaretToEnd = () => undefined;
