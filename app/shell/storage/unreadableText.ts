/** Key of the message that is shown if the data can't be read. */
export const UNREADABLE_TEXT = 'unreadable';
