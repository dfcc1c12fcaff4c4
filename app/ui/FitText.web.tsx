import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

const TOLERATED = 1.0005;
const SMALLEST = 6;

/** Browsers shrink no text by themselves: it is measured, and scaled by what it is too wide. */
export function FitText(props: TextProps) {
  const ref = useRef<Text>(null);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;

    /** How much more room the text wants than it has, as a factor. */
    function getExcess() {
      // `scrollWidth` would miss the part of a pixel that already cuts a text.
      const text = document.createRange();
      text.selectNodeContents(element);
      return text.getBoundingClientRect().width / element.getBoundingClientRect().width;
    }

    function fit() {
      element.style.fontSize = '';
      let size = parseFloat(getComputedStyle(element).fontSize);
      // Letters don't shrink quite evenly, so one step may not be enough.
      for (let excess = getExcess(); excess > TOLERATED && size > SMALLEST; excess = getExcess()) {
        size = Math.max(Math.floor((size * 10) / excess - 0.5) / 10, SMALLEST);
        element.style.fontSize = `${size}px`;
      }
    }

    const observer = new ResizeObserver(fit);
    observer.observe(element.parentElement ?? element);
    void document.fonts.ready.then(fit);
    fit();
    return () => observer.disconnect();
  }, [props.children]);

  return <Text {...props} ref={ref} numberOfLines={1} />;
}
