/** Whether a screen reader reads the label of a text that has no role, such as a heading's. */
export const IS_PLAIN_TEXT_LABELLED = false;
