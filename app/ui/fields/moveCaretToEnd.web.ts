import { type TextInput } from 'react-native';

/** Browsers place the caret at the pressed position, and only after the focus event. */
export function moveCaretToEnd(input: TextInput | null) {
  const element = input as unknown as HTMLInputElement | null;
  requestAnimationFrame(() => {
    const isSelectionEmpty = element?.selectionStart === element?.selectionEnd;
    if (isSelectionEmpty) element?.setSelectionRange(element.value.length, element.value.length);
  });
}
