/** Aligns text with the layout's start, whatever its script. React Native mirrors `left`. */
export const TEXT_START = 'left';
export const TEXT_END = 'right';
