import { type ReactNode, type Ref, useImperativeHandle } from 'react';
import { useCloseWithScreen } from '@/app/ui/overlay';
import { SheetPanel } from './SheetPanel';
import { useSheetPresence } from './useSheetPresence';

export interface SheetHandle {
  /** Shows the sheet; the promise ends when it has gone again, however that came about. */
  open: () => Promise<void>;
  close: () => void;
}

interface SheetProps {
  ref: Ref<SheetHandle>;
  /** Names the sheet to a screen reader: its title, as a rule. */
  accessibilityLabel: string;
  children: ReactNode;
  closeOnBackdropPress?: boolean;
  backdropOpacity?: number;
  radius?: number;
  backgroundColor?: string;
  /** Stands a little off the window's edges instead of at its bottom. */
  isFloating?: boolean;
  hasHandle?: boolean;
  /** The content is a list or scroll view of its own; otherwise what is too tall scrolls anyway. */
  hasOwnScroll?: boolean;
}

/**
 * A sheet as tall as its content that rises over the whole window. What it shows is made anew at each
 * opening. A swipe down, the back action and Escape close it.
 */
export function Sheet({
  ref,
  closeOnBackdropPress = true,
  backdropOpacity = 0.4,
  radius = 32,
  isFloating = false,
  hasHandle = true,
  hasOwnScroll = false,
  ...panelProps
}: SheetProps) {
  const { presence, open, close, end } = useSheetPresence();
  useImperativeHandle(ref, () => ({ open, close }));
  useCloseWithScreen(close);

  if (presence === 'gone') return null;

  return (
    <SheetPanel
      {...panelProps}
      closeOnBackdropPress={closeOnBackdropPress}
      backdropOpacity={backdropOpacity}
      radius={radius}
      isFloating={isFloating}
      hasHandle={hasHandle}
      hasOwnScroll={hasOwnScroll}
      isClosing={presence === 'closing'}
      onClose={close}
      onGone={end}
    />
  );
}
