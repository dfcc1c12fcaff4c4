import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { type AutoSizeTextProps } from './AutoSizeText';
import { useAutoSizeStyle } from './useAutoSizeStyle';

/** Browsers round text and box sizes to 1/64 pixel and clip text that exceeds its box by more. */
const TOLERATED_PX = 1 / 50;
const SMALLEST = 6;

/** Browsers don't support `adjustsFontSizeToFit`, so this measures the text and scales it. */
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

    /** Ratio of the text's width to the available width. */
    function getExcess() {
      // `scrollWidth` is rounded, but a fraction of a pixel is enough to clip text.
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
      // Glyph widths don't scale linearly, so it may take several steps.
      for (; excess > 1 && size > SMALLEST; excess = getExcess()) {
        size = Math.max(Math.floor((size * 10) / excess - 0.5) / 10, SMALLEST);
        element.style.fontSize = `${size}px`;
      }
    }

    // Runs before the first paint. Measuring here would force a layout for each text.
    const observer = new ResizeObserver(fit);
    observer.observe(element.parentElement ?? element);
    // Accessing `ready` forces a layout too, so it is avoided if possible.
    if (document.fonts.status === 'loading') void document.fonts.ready.then(fit);
    return () => {
      observer.disconnect();
      enlarge();
    };
  }, [props.children, usualSize]);

  return <Text {...props} ref={ref} numberOfLines={1} style={sized} />;
}
