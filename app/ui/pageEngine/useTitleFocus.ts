import { createContext, type RefObject, use, useEffect, useRef } from 'react';
import { type Text } from 'react-native';
import { setAccessibilityFocus } from '@/platform/device/setAccessibilityFocus';

interface PageFocus {
  id: number;
  /** ID of the last page whose title received the accessibility focus. */
  lastFocusedPageRef: RefObject<number>;
}

export const PageFocusContext = createContext<PageFocus | undefined>(undefined);

/** Ref for a page's title. Moves the accessibility focus to it when the page opens. */
export function useTitleFocus() {
  const title = useRef<Text>(null);
  const { id, lastFocusedPageRef } = use(PageFocusContext) ?? {};

  // For pages rendered in advance, this runs when `Activity` makes them visible.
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
