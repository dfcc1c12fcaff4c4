import { useInsertionEffect } from 'react';
import 'react-native-web/dist/exports/Text';

const { sheet } = document.getElementById('react-native-stylesheet') as HTMLStyleElement;

/**
 * Browsers align `start` by the direction of the text itself, React Native by that of the layout:
 * an English name in an Arabic list is right-aligned.
 */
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
