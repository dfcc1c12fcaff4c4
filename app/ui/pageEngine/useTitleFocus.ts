import { createContext, type RefObject, use, useEffect, useRef } from 'react';
import { type Text } from 'react-native';
import { setAccessibilityFocus } from '@/platform/device/setAccessibilityFocus';

interface PageArrival {
  id: number;
  /** The page whose title was read out last. */
  namedRef: RefObject<number>;
}

export const PageArrivalContext = createContext<PageArrival | undefined>(undefined);

/** For a page's title: who has answered the page before goes on there, and hears it. */
export function useTitleFocus() {
  const title = useRef<Text>(null);
  const { id, namedRef } = use(PageArrivalContext) ?? {};

  // A page that was drawn ahead runs it when it is seen.
  useEffect(() => {
    if (!title.current || !namedRef || id === undefined || namedRef.current === id) return;
    namedRef.current = id;
    return setAccessibilityFocus(title.current);
  }, [id, namedRef]);

  return title;
}
