import { useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';

/** Browsers measure texts and boxes in 64ths of a pixel, and cut a text that is wider by more. */
const TOLERATED_PX = 1 / 50;
const SMALLEST = 6;

/** Browsers shrink no text by themselves: it is measured, and scaled by what it is too wide. */
export function FitText(props: TextProps) {
  const ref = useRef<Text>(null);
  const usualSize = StyleSheet.flatten(props.style)?.fontSize;

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;

    /** How much more room the text wants than it has, as a factor. */
    function getExcess() {
      // `scrollWidth` would miss the part of a pixel that already cuts a text.
      const text = document.createRange();
      text.selectNodeContents(element);
      const room = element.getBoundingClientRect().width + TOLERATED_PX;
      return text.getBoundingClientRect().width / room;
    }

    function fit() {
      element.style.fontSize = usualSize ? `${usualSize}px` : '';
      let size = parseFloat(getComputedStyle(element).fontSize);
      // Letters don't shrink quite evenly, so one step may not be enough.
      for (let excess = getExcess(); excess > 1 && size > SMALLEST; excess = getExcess()) {
        size = Math.max(Math.floor((size * 10) / excess - 0.5) / 10, SMALLEST);
        element.style.fontSize = `${size}px`;
      }
    }

    const observer = new ResizeObserver(fit);
    observer.observe(element.parentElement ?? element);
    void document.fonts.ready.then(fit);
    fit();
    return () => observer.disconnect();
  }, [props.children, usualSize]);

  return <Text {...props} ref={ref} numberOfLines={1} />;
}
