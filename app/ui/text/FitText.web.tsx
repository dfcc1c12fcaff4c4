import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { type AutoSizeTextProps } from './AutoSizeText';
import { useAutoSizeStyle } from './useAutoSizeStyle';

/** Browsers measure texts and boxes in 64ths of a pixel, and cut a text that is wider by more. */
const TOLERATED_PX = 1 / 50;
const SMALLEST = 6;

/** Browsers shrink no text by themselves: it is measured, and scaled by what it is too wide. */
export function FitText({
  maxFontScale,
  style,
  ...props
}: Omit<AutoSizeTextProps, 'reservedWidth' | 'charWidth'>) {
  const ref = useRef<Text>(null);
  const sized = useAutoSizeStyle({ maxFontScale })(style);
  const usualSize = StyleSheet.flatten(sized)?.fontSize;

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    let isShrunk = false;

    /** How much more room the text wants than it has, as a factor. */
    function getExcess() {
      // `scrollWidth` would miss the part of a pixel that already cuts a text.
      const text = document.createRange();
      text.selectNodeContents(element);
      const room = element.getBoundingClientRect().width + TOLERATED_PX;
      return text.getBoundingClientRect().width / room;
    }

    function enlarge() {
      if (isShrunk) element.style.fontSize = usualSize ? `${usualSize}px` : '';
      isShrunk = false;
    }

    function fit() {
      enlarge();
      let excess = getExcess();
      if (excess <= 1) return;
      isShrunk = true;
      let size = parseFloat(getComputedStyle(element).fontSize);
      // Letters don't shrink quite evenly, so one step may not be enough.
      for (; excess > 1 && size > SMALLEST; excess = getExcess()) {
        size = Math.max(Math.floor((size * 10) / excess - 0.5) / 10, SMALLEST);
        element.style.fontSize = `${size}px`;
      }
    }

    // It runs before the first paint, and for all texts after one layout: each measuring by itself
    // would have the page laid out anew.
    const observer = new ResizeObserver(fit);
    observer.observe(element.parentElement ?? element);
    // Asking for `ready` has the page laid out, too.
    if (document.fonts.status === 'loading') void document.fonts.ready.then(fit);
    return () => {
      observer.disconnect();
      enlarge();
    };
  }, [props.children, usualSize]);

  return <Text {...props} ref={ref} numberOfLines={1} style={sized} />;
}
