import { useLayoutEffect, useRef } from 'react';
import { type ViewProps } from 'react-native';

/** Hides a view from the focus and screen readers while it keeps its space in the layout. */
export function useInertProps(isHidden: boolean) {
  const ref = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    if (ref.current) ref.current.inert = isHidden;
  }, [isHidden]);

  return { ref, 'aria-hidden': isHidden } as ViewProps;
}
