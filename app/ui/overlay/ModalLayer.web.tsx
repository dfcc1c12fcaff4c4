import { useEffect, useRef } from 'react';
import { blurActiveElement, restoreFocus } from '@/platform/device/setAccessibilityFocus.web';
import { useModalStackEntry } from './modalStack';
import { type ModalLayerProps } from './ModalLayer';

/** Full-window `<dialog>`. The browser handles Escape, the back button and the Tab key. */
export function ModalLayer({
  accessibilityLabel,
  onBack,
  isClosing = false,
  children,
}: ModalLayerProps) {
  const ref = useRef<HTMLDialogElement>(null);
  useModalStackEntry();

  useEffect(() => {
    if (isClosing) return;
    const dialog = ref.current!;
    let focusedBefore: Element | null = null;
    const open = () => {
      if (!dialog.isConnected || dialog.open) return;
      focusedBefore ??= document.activeElement;
      dialog.showModal();
      // Otherwise the browser focuses the first control, and screen readers skip the title.
      const focused = dialog.contains(focusedBefore) ? (focusedBefore as HTMLElement) : dialog;
      focused.focus({ preventScroll: true });
    };
    // Opening and closing force a layout, which would delay other changes in the same task.
    setTimeout(open);
    // Chromium closes the dialog if Escape is pressed repeatedly, even if `onBack` keeps it open.
    dialog.addEventListener('close', open);
    return () => {
      dialog.removeEventListener('close', open);
      setTimeout(() => {
        // It stays visible during the closing animation.
        dialog.close();
        if (dialog.contains(document.activeElement)) blurActiveElement();
        // Skipped if the browser has restored the focus, or another modal has it.
        if (document.activeElement === document.body) restoreFocus(focusedBefore);
      });
    };
  }, [isClosing]);

  return (
    <dialog
      ref={ref}
      aria-label={accessibilityLabel}
      tabIndex={-1}
      onCancel={event => {
        // React also calls this for modals that were opened from this one.
        if (event.target !== event.currentTarget) return;
        event.preventDefault();
        onBack();
      }}
    >
      {children}
    </dialog>
  );
}
