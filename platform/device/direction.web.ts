import 'react-native-web/dist/exports/Text';
import { getDeviceLocale } from './deviceLocale';

const RIGHT_TO_LEFT = /^(ar|fa|he|iw|ur)\b/i;

/** Whether the browser's language runs from right to left. */
export const isRightToLeft = RIGHT_TO_LEFT.test(getDeviceLocale());

/** For the root view: all below it turns with its `dir`. */
export const directionProps = { dir: isRightToLeft ? 'rtl' : 'ltr' };

/**
 * In a browser each text begins at the side where its own words begin. On phones it begins where the
 * layout does: an English name of two lines stands at the right of an Arabic list.
 */
function alignTextsWithLayout() {
  const { sheet } = document.getElementById('react-native-stylesheet') as HTMLStyleElement;
  for (const rule of Array.from(sheet?.cssRules ?? [])) {
    const isForTexts = rule instanceof CSSStyleRule && rule.style.textAlign === 'start';
    if (isForTexts) rule.style.textAlign = isRightToLeft ? 'right' : 'left';
  }
}

alignTextsWithLayout();
