import { type TextInput } from 'react-native';

export const moveCursorToEnd = (input: TextInput | null, text: string) =>
  input?.setSelection(text.length, text.length);
