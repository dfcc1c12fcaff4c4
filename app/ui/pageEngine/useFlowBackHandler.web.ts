import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** History state: React Navigation's `id`, shared by all pages of a flow, and the page number. */
type PageEntry = { id?: string; flowPage?: number } | null;

const readEntry = (state: unknown = history.state) => (state as PageEntry) ?? {};

/** Delays `pushState`, which is slow, until the page is visible. */
const NOTED_AFTER = 100;

let isGoingSilently = false;
let follow: ((event: PopStateEvent) => void) | undefined;

/**
 * Call this before React Navigation adds its own `popstate` listener, which would handle the
 * history entries of a flow as navigation.
 */
export function installPopStateHandler() {
  window.addEventListener('popstate', event => {
    if (!isGoingSilently) return follow?.(event);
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
 * entry after a press, since browsers skip entries that were added without one.
 */
export function useFlowBackHandler(page: number, goBack: () => boolean) {
  const isFocused = useIsFocused();
  // After a reload, the flow's history entries still exist.
  const [start] = useState(readEntry);
  const isResumed = start.flowPage === page;
  const entry = useRef(isResumed ? page : 1);
  const flowId = useRef(isResumed ? start.id : undefined);

  const handlePop = useEffectEvent((event: PopStateEvent) => {
    const { id, flowPage = 1 } = readEntry(event.state);
    if (id !== flowId.current || flowPage === page) return;
    event.stopImmediatePropagation();
    const shown = flowPage < page && goBack() ? page - 1 : page;
    // A page that has just opened may not have a history entry yet.
    entry.current = Math.min(shown, Math.max(entry.current, flowPage));
    if (entry.current !== flowPage) goSilently(entry.current - flowPage);
  });

  useEffect(() => {
    if (!isFocused) return;
    const listener = (event: PopStateEvent) => handlePop(event);
    follow = listener;
    return () => {
      if (follow === listener) follow = undefined;
    };
  }, [isFocused]);

  useEffect(() => {
    let timer = setTimeout(note, NOTED_AFTER);
    function note() {
      if (isGoingSilently) {
        timer = setTimeout(note, NOTED_AFTER);
      } else if (page > entry.current) {
        const { id } = readEntry();
        flowId.current = id;
        // A restored flow can start at a later page and needs entries for all pages before it.
        while (entry.current < page) history.pushState({ id, flowPage: ++entry.current }, '');
      } else if (page < entry.current) {
        goSilently(page - entry.current);
        entry.current = page;
      }
    }
    return () => clearTimeout(timer);
  }, [page]);

  useEffect(
    () => () => {
      // Skips the flow's history entries after it has closed.
      if (entry.current > 1) goSilently(1 - entry.current);
    },
    [],
  );
}
