export const UNREADABLE_TEXT = 'unreadableInBrowser';
