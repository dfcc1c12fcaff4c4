import { createContext, type RefObject, use, useEffect, useRef } from 'react';
import { type Text } from 'react-native';
import { setAccessibilityFocus } from '@/platform/device/setAccessibilityFocus';

interface PageArrival {
  id: number;
  /** The page whose title was read out last. */
  lastFocusedPageRef: RefObject<number>;
}

export const PageFocusContext = createContext<PageArrival | undefined>(undefined);

/** For a page's title: who has answered the page before goes on there, and hears it. */
export function useTitleFocus() {
  const title = useRef<Text>(null);
  const { id, lastFocusedPageRef } = use(PageFocusContext) ?? {};

  // A page that was drawn ahead runs it when it is seen.
  useEffect(() => {
    if (
      !title.current ||
      !lastFocusedPageRef ||
      id === undefined ||
      lastFocusedPageRef.current === id
    )
      return;
    lastFocusedPageRef.current = id;
    return setAccessibilityFocus(title.current);
  }, [id, lastFocusedPageRef]);

  return title;
}
