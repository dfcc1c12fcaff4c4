/** On phones, hidden screens keep their layout, so the default scroll view works. */
export const FlashListScrollView = undefined;

/** Phones use the visual order for accessibility. */
export const FlashListCell = undefined;
