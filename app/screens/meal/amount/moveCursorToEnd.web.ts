import { type TextInput } from 'react-native';

/** The browser puts the cursor where the press was, and only after the focus. */
export function moveCursorToEnd(input: TextInput | null, text: string) {
  const element = input as unknown as HTMLInputElement | null;
  requestAnimationFrame(() => {
    const isCursor = element?.selectionStart === element?.selectionEnd;
    if (isCursor) element?.setSelectionRange(text.length, text.length);
  });
}
