import { useInsertionEffect } from 'react';
import 'react-native-web/dist/exports/Text';

const { sheet } = document.getElementById('react-native-stylesheet') as HTMLStyleElement;

/**
 * In a browser each text begins at the side where its own words begin. On phones it begins where the
 * layout does: an English name of two lines stands at the right of an Arabic list.
 */
const textRules = Array.from(sheet?.cssRules ?? []).filter(
  rule => rule instanceof CSSStyleRule && rule.style.textAlign === 'start',
) as CSSStyleRule[];

/** For the root view: all below it turns with its `dir`. */
export function useDirectionProps(isRightToLeft: boolean) {
  useInsertionEffect(() => {
    for (const rule of textRules) rule.style.textAlign = isRightToLeft ? 'right' : 'left';
  }, [isRightToLeft]);
  return { dir: isRightToLeft ? 'rtl' : 'ltr' };
}
