import { useInsertionEffect } from 'react';
// Adds the default text styles to the style sheet, which is read below.
import 'react-native-web/dist/exports/Text';

const { sheet } = document.getElementById('react-native-stylesheet') as HTMLStyleElement;

/** `start` follows the text's own direction in browsers, and that of the layout in React Native. */
const startAlignedRules = Array.from(sheet?.cssRules ?? []).filter(
  rule => rule instanceof CSSStyleRule && rule.style.textAlign === 'start',
) as CSSStyleRule[];

/** Props for the root view. Its `dir` applies to the whole page. */
export function useDirectionProps(isRightToLeft: boolean) {
  useInsertionEffect(() => {
    for (const rule of startAlignedRules) rule.style.textAlign = isRightToLeft ? 'right' : 'left';
  }, [isRightToLeft]);
  return { dir: isRightToLeft ? 'rtl' : 'ltr' };
}
