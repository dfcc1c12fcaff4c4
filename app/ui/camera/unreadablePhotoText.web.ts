/** Most browsers can't read HEIC, the format of iPhones. */
export const UNREADABLE_PHOTO_TEXT = 'insufficientMemoryAlert.unreadableTitle';
