import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** History state: React Navigation's `id`, shared by all pages of a flow, and the page number. */
type PageEntry = { id?: string; flowPage?: number } | null;

const readEntry = (state: unknown = history.state) => (state as PageEntry) ?? {};

/** Delays `pushState`, which is slow, until the page is visible. */
const PUSH_DELAY_MS = 100;

let isGoingSilently = false;
let activeListener: ((event: PopStateEvent) => void) | undefined;

/**
 * Call this before React Navigation adds its own `popstate` listener, which would handle the
 * history entries of a flow as navigation.
 */
export function installPopStateHandler() {
  window.addEventListener('popstate', event => {
    if (!isGoingSilently) return activeListener?.(event);
    isGoingSilently = false;
    event.stopImmediatePropagation();
  });
}

/** Changes the browser's history position without triggering any `popstate` handler. */
function goSilently(steps: number) {
  isGoingSilently = true;
  // Browsers drop the oldest entries of a long history and ignore steps beyond its start.
  history.go(Math.max(steps, 1 - history.length));
}

/**
 * Maps the browser's back button to the pages of a flow, which count from 1. Each gets its history
 * entry when it opens, since browsers skip entries that were added without user interaction.
 */
export function useFlowBackHandler(page: number, goBack: () => boolean) {
  const isFocused = useIsFocused();
  // After a reload, the flow's history entries still exist.
  const [initialEntry] = useState(readEntry);
  const isResumed = initialEntry.flowPage === page;
  const historyPage = useRef(isResumed ? page : 1);
  const flowId = useRef(isResumed ? initialEntry.id : undefined);

  const handlePop = useEffectEvent((event: PopStateEvent) => {
    const { id, flowPage = 1 } = readEntry(event.state);
    if (id !== flowId.current || flowPage === page) return;
    event.stopImmediatePropagation();
    const shownPage = flowPage < page && goBack() ? page - 1 : page;
    // A page that has just opened may not have a history entry yet.
    historyPage.current = Math.min(shownPage, Math.max(historyPage.current, flowPage));
    if (historyPage.current !== flowPage) goSilently(historyPage.current - flowPage);
  });

  useEffect(() => {
    if (!isFocused) return;
    const listener = (event: PopStateEvent) => handlePop(event);
    activeListener = listener;
    return () => {
      if (activeListener === listener) activeListener = undefined;
    };
  }, [isFocused]);

  useEffect(() => {
    let timer = setTimeout(syncHistory, PUSH_DELAY_MS);
    function syncHistory() {
      if (isGoingSilently) {
        timer = setTimeout(syncHistory, PUSH_DELAY_MS);
      } else if (page > historyPage.current) {
        const { id } = readEntry();
        flowId.current = id;
        // A restored flow can start at a later page and needs entries for all pages before it.
        while (historyPage.current < page)
          history.pushState({ id, flowPage: ++historyPage.current }, '');
      } else if (page < historyPage.current) {
        goSilently(page - historyPage.current);
        historyPage.current = page;
      }
    }
    return () => clearTimeout(timer);
  }, [page]);

  useEffect(
    () => () => {
      // Skips the flow's history entries after it has closed.
      if (historyPage.current > 1) goSilently(1 - historyPage.current);
    },
    [],
  );
}
