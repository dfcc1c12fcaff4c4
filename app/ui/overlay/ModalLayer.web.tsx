import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  expectFocusMove,
  getFocusable,
  restoreFocus,
} from '@/platform/device/setAccessibilityFocus.web';
import { useModalStackEntry } from './modalStack';
import { type ModalLayerProps } from './ModalLayer';

/** The layers that hold somebody's attention. */
const activeModals = new Set<HTMLElement>();

/** Android's screen reader walks out of what is merely `aria-modal`: all behind the front layer is shut. */
function updateInert(container: HTMLElement) {
  const layers = [container.previousElementSibling, ...container.children] as HTMLElement[];
  const front = layers.findLastIndex(layer => activeModals.has(layer));
  layers.forEach((layer, index) => (layer.inert = index < front));
}

/** Keeps the Tab key inside the layer: after the last control comes the first. */
function trapFocus(layer: HTMLElement, event: KeyboardEvent) {
  const controls = getFocusable(layer).filter(({ tabIndex }) => tabIndex >= 0);
  const [first, last] = [controls[0], controls.at(-1)];
  const { activeElement } = document;
  const isClosing = event.shiftKey
    ? activeElement === first || activeElement === layer
    : activeElement === last;
  if (!isClosing && controls.length > 0) return;

  event.preventDefault();
  (event.shiftKey ? last : first)?.focus();
}

const STEPS = new Map([
  ['ArrowDown', 1],
  ['ArrowUp', -1],
]);

const isChosen = (entry: HTMLElement) => entry.getAttribute('aria-checked') === 'true';

/** The arrows go through a menu's entries, round and round, from the chosen one on. */
function stepThroughMenu(layer: HTMLElement, event: KeyboardEvent) {
  const step = STEPS.get(event.key);
  const entries = Array.from(layer.querySelectorAll<HTMLElement>('[role^="menuitem"]'));
  if (!step || entries.length === 0) return;

  event.preventDefault();
  const focused = entries.indexOf(document.activeElement as HTMLElement);
  const at = focused < 0 ? entries.findIndex(isChosen) : focused;
  const next = at < 0 && step < 0 ? -1 : (at + step) % entries.length;
  entries.at(next)?.focus();
}

interface CloseWatcher {
  onclose: () => void;
  destroy: () => void;
}

/** On a phone the browser's back button closes the layer instead of leaving the page, where it can. */
function useCloseRequest(onRequest: () => void) {
  const handleRequest = useEffectEvent(onRequest);

  useEffect(() => {
    const { CloseWatcher } = window as { CloseWatcher?: new () => CloseWatcher };
    if (!CloseWatcher) return;
    const watcher = new CloseWatcher();
    watcher.onclose = () => handleRequest();
    return () => watcher.destroy();
  }, []);
}

/** A layer over the window that holds the attention of keyboard and screen reader while it is shown. */
export function ModalLayer({
  accessibilityLabel,
  onBack,
  isClosing = false,
  children,
}: ModalLayerProps) {
  const ref = useRef<View>(null);
  const isObscured = useModalStackEntry();

  useCloseRequest(onBack);

  const handleKey = useEffectEvent((event: KeyboardEvent) => {
    if (event.key === 'Escape') {
      // Or the browser would ask for the same once more.
      event.preventDefault();
      onBack();
    }
    if (event.key === 'Tab') trapFocus(event.currentTarget as HTMLElement, event);
    stepThroughMenu(event.currentTarget as HTMLElement, event);
  });

  useEffect(() => {
    const layer = ref.current as unknown as HTMLElement;
    const container = layer.parentElement!;
    const focusedBefore = document.activeElement;
    const listener = (event: KeyboardEvent) => handleKey(event);

    layer.addEventListener('keydown', listener);
    if (!layer.contains(focusedBefore)) layer.focus({ preventScroll: true });
    return () => {
      layer.removeEventListener('keydown', listener);
      activeModals.delete(layer);
      updateInert(container);
      // Unless another layer has taken the attention meanwhile.
      if (document.activeElement === document.body) restoreFocus(focusedBefore);
    };
  }, []);

  useEffect(() => {
    const layer = ref.current as unknown as HTMLElement;
    if (isClosing) activeModals.delete(layer);
    else activeModals.add(layer);
    updateInert(layer.parentElement!);
    // Runs its cleanup after the one above, which has returned the focus by then.
    return isClosing ? expectFocusMove() : undefined;
  }, [isClosing]);

  return (
    <View
      ref={ref}
      role="dialog"
      aria-modal={!isObscured && !isClosing}
      aria-label={accessibilityLabel}
      tabIndex={-1}
      style={StyleSheet.absoluteFill}
    >
      {children}
    </View>
  );
}
