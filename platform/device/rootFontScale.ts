/** Native text follows the system's font size without this. */
export const rootFontScale = 1;
