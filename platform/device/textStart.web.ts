import { type TextStyle } from 'react-native';

/** Lets a text begin where its neighbours do, whatever its letters. */
export const TEXT_START = 'start' as TextStyle['textAlign'];
/** Lets a text end where its neighbours do. */
export const TEXT_END = 'end' as TextStyle['textAlign'];
