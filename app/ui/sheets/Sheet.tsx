import { type Ref, useImperativeHandle } from 'react';
import { useCloseOnBlur } from '@/app/ui/overlay';
import { SheetPanel, type SheetPanelProps } from './SheetPanel';
import { useSheetPresence } from './useSheetPresence';

export interface SheetHandle {
  /** Shows the sheet; the promise ends when it has gone again, however that came about. */
  open: () => Promise<void>;
  close: () => void;
}

interface SheetProps extends Omit<SheetPanelProps, 'isClosing' | 'onClose' | 'onClosed'> {
  ref: Ref<SheetHandle>;
}

/**
 * A sheet as tall as its content that rises over the whole window. What it shows is made anew at each
 * opening. A swipe down, the back action and Escape close it.
 */
export function Sheet({ ref, ...panelProps }: SheetProps) {
  const { presence, open, close, end } = useSheetPresence();
  useImperativeHandle(ref, () => ({ open, close }));
  useCloseOnBlur(close);

  if (presence === 'gone') return null;

  return (
    <SheetPanel {...panelProps} isClosing={presence === 'closing'} onClose={close} onClosed={end} />
  );
}
