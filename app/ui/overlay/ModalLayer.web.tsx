import { useEffect, useEffectEvent, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  expectFocusMove,
  getFocusable,
  restoreFocus,
} from '@/platform/device/setAccessibilityFocus.web';
import { useModalStackEntry } from './modalStack';
import { type ModalLayerProps } from './ModalLayer';

/** Modals that trap the focus. */
const activeModals = new Set<HTMLElement>();

/** Makes everything behind the top modal `inert`, since TalkBack ignores `aria-modal`. */
function updateInert(container: HTMLElement) {
  // The screens, and the overlays above them.
  const layers = [container.previousElementSibling, ...container.children] as HTMLElement[];
  const topModalIndex = layers.findLastIndex(layer => activeModals.has(layer));
  layers.forEach((layer, index) => (layer.inert = index < topModalIndex));
}

/** Focus trap: wraps the Tab key around at the first and last control. */
function trapFocus(layer: HTMLElement, event: KeyboardEvent) {
  const controls = getFocusable(layer).filter(({ tabIndex }) => tabIndex >= 0);
  const [first, last] = [controls[0], controls.at(-1)];
  const { activeElement } = document;
  const isAtEdge = event.shiftKey
    ? activeElement === first || activeElement === layer
    : activeElement === last;
  if (!isAtEdge && controls.length > 0) return;

  event.preventDefault();
  (event.shiftKey ? last : first)?.focus();
}

interface CloseWatcher {
  onclose: () => void;
  destroy: () => void;
}

/** Lets the back button of mobile browsers close the modal, if `CloseWatcher` is supported. */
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

/** Full-window container for modals. Traps the focus and restores it afterwards. */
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
      // Otherwise `CloseWatcher` would request closing a second time.
      event.preventDefault();
      onBack();
    }
    if (event.key === 'Tab') trapFocus(event.currentTarget as HTMLElement, event);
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
      // Skipped if another modal has the focus by now.
      if (document.activeElement === document.body) restoreFocus(focusedBefore);
    };
  }, []);

  useEffect(() => {
    const layer = ref.current as unknown as HTMLElement;
    if (isClosing) activeModals.delete(layer);
    else activeModals.add(layer);
    updateInert(layer.parentElement!);
    // Must stay below the effect above, whose cleanup restores the focus first.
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
