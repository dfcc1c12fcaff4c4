import { type TextStyle } from 'react-native';

/** Aligns text with the layout's start, whatever its script. */
export const TEXT_START = 'start' as TextStyle['textAlign'];
export const TEXT_END = 'end' as TextStyle['textAlign'];
