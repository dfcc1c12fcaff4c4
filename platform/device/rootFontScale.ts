/** Phones enlarge every text by themselves, as the person has set it. */
export const rootFontScale = 1;
