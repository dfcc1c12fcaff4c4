import { type TextInput } from 'react-native';

/** The browser puts the caret where the press was, and only after the focus. */
export function moveCaretToEnd(input: TextInput | null) {
  const element = input as unknown as HTMLInputElement | null;
  requestAnimationFrame(() => {
    const isCaret = element?.selectionStart === element?.selectionEnd;
    if (isCaret) element?.setSelectionRange(element.value.length, element.value.length);
  });
}
