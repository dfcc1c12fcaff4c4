import { useLayoutEffect, useRef } from 'react';
import { Text, type TextProps } from 'react-native';

/** Browsers shrink no text by themselves: it is measured, and scaled by what it is too wide. */
export function FitText(props: TextProps) {
  const ref = useRef<Text>(null);

  useLayoutEffect(() => {
    const element = ref.current as unknown as HTMLElement;

    function fit() {
      element.style.fontSize = '';
      const { scrollWidth, clientWidth } = element;
      if (scrollWidth <= clientWidth) return;
      const size = parseFloat(getComputedStyle(element).fontSize);
      element.style.fontSize = `${Math.floor((size * clientWidth * 10) / scrollWidth) / 10}px`;
    }

    const observer = new ResizeObserver(fit);
    observer.observe(element.parentElement ?? element);
    void document.fonts.ready.then(fit);
    fit();
    return () => observer.disconnect();
  }, [props.children]);

  return <Text {...props} ref={ref} numberOfLines={1} />;
}
