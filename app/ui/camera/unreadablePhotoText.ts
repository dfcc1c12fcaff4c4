/** Key of the message for a photo that can't be read. On phones, this is a lack of memory. */
export const UNREADABLE_PHOTO_TEXT = 'insufficientMemoryAlert.title';
