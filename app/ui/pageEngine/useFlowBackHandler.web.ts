import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';

/** The navigation library's own mark, which all pages of a flow share, and the page's number. */
type PageEntry = { id?: string; flowPage?: number } | null;

const readEntry = (state: unknown = history.state) => (state as PageEntry) ?? {};

/** Browsers take their time over an entry, and the page is waited for. */
const NOTED_AFTER = 100;

let isGoingSilently = false;
let follow: ((event: PopStateEvent) => void) | undefined;

/**
 * To be called before the app is drawn: browsers tell the window's listeners in the order in which they
 * came, and the navigation library would make a page's entry one of its own.
 */
export function installPopStateHandler() {
  window.addEventListener('popstate', event => {
    if (!isGoingSilently) return follow?.(event);
    isGoingSilently = false;
    event.stopImmediatePropagation();
  });
}

/** Moves in the browser's history without anybody noticing. */
function goSilently(steps: number) {
  isGoingSilently = true;
  // The browser forgets the oldest entries of a long history, and stays where a step is too long.
  history.go(Math.max(steps, 1 - history.length));
}

/**
 * Lets the browser's back button lead one page back in a flow, whose pages count from 1. Each has an
 * entry in the browser's history, made when somebody presses a button: browsers pass over all others.
 * `goBack` answers whether it went to the page before.
 */
export function useFlowBackHandler(page: number, goBack: () => boolean) {
  const isFocused = useIsFocused();
  // A flow that was loaded anew finds the entries that it has made.
  const [start] = useState(readEntry);
  const isResumed = start.flowPage === page;
  const entry = useRef(isResumed ? page : 1);
  const flowId = useRef(isResumed ? start.id : undefined);

  const handlePop = useEffectEvent((event: PopStateEvent) => {
    const { id, flowPage = 1 } = readEntry(event.state);
    if (id !== flowId.current || flowPage === page) return;
    event.stopImmediatePropagation();
    const shown = flowPage < page && goBack() ? page - 1 : page;
    // The page in front may be so new that it has no entry yet.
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
        // A flow that goes on in another tab comes with several pages that have no entry there.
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
      // The pages of a flow that has ended lead nowhere.
      if (entry.current > 1) goSilently(1 - entry.current);
    },
    [],
  );
}
