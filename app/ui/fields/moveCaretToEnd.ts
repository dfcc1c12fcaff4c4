import { type TextInput } from 'react-native';

export const moveCaretToEnd = (input: TextInput | null, text: string) =>
  input?.setSelection(text.length, text.length);
