import { useLayoutEffect, useRef } from 'react';
import { type ViewProps } from 'react-native';

/** The props of a view that keeps its place while it can't be seen, and is then neither read nor focused. */
export function useInertProps(isUnseen: boolean) {
  const ref = useRef<HTMLElement>(null);

  useLayoutEffect(() => {
    if (ref.current) ref.current.inert = isUnseen;
  }, [isUnseen]);

  return { ref, 'aria-hidden': isUnseen } as ViewProps;
}
