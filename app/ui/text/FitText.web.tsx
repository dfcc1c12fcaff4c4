import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { type AutoSizeTextProps } from './AutoSizeText';
import { MIN_FONT_SIZE, useAutoSizeStyle } from './useAutoSizeStyle';

/** Browsers round text and box sizes to 1/64 pixel and clip text that exceeds its box by more. */
const TOLERANCE_PX = 1 / 50;

/** Browsers don't support `adjustsFontSizeToFit`, so this measures the text and scales it. */
export function FitText({
  maxFontScale,
  style,
  ...props
}: Omit<AutoSizeTextProps, 'reservedWidth' | 'charWidth'>) {
  const ref = useRef<Text>(null);
  const scaledStyle = useAutoSizeStyle({ maxFontScale })(style);
  const defaultSize = StyleSheet.flatten(scaledStyle)?.fontSize;

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    let isShrunk = false;

    /** Ratio of the text's width to the available width. */
    function getOverflow() {
      // `scrollWidth` is rounded, but a fraction of a pixel is enough to clip text.
      const text = document.createRange();
      text.selectNodeContents(element);
      const availableWidth = element.getBoundingClientRect().width + TOLERANCE_PX;
      return text.getBoundingClientRect().width / availableWidth;
    }

    function resetSize() {
      if (isShrunk) element.style.fontSize = defaultSize ? `${defaultSize}px` : '';
      isShrunk = false;
    }

    function fit() {
      resetSize();
      let overflow = getOverflow();
      if (overflow <= 1) return;
      isShrunk = true;
      let size = parseFloat(getComputedStyle(element).fontSize);
      // Glyph widths don't scale linearly, so it may take several steps.
      for (; overflow > 1 && size > MIN_FONT_SIZE; overflow = getOverflow()) {
        size = Math.max(Math.floor((size * 10) / overflow - 0.5) / 10, MIN_FONT_SIZE);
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
      resetSize();
    };
  }, [props.children, defaultSize]);

  return <Text {...props} ref={ref} numberOfLines={1} style={scaledStyle} />;
}
