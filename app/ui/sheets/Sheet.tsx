import { type Ref, useImperativeHandle } from 'react';
import { useCloseOnBlur } from '@/app/ui/overlay';
import { SheetPanel, type SheetPanelProps } from './SheetPanel';
import { useSheetPresence } from './useSheetPresence';

export interface SheetHandle {
  /** Opens the sheet. Resolves when it has closed. */
  open: () => Promise<void>;
  close: () => void;
}

interface SheetProps extends Omit<SheetPanelProps, 'isClosing' | 'onClose' | 'onClosed'> {
  ref: Ref<SheetHandle>;
}

/** Bottom sheet as tall as its content, which is mounted only while the sheet is open. */
export function Sheet({ ref, ...panelProps }: SheetProps) {
  const { presence, open, close, handleClosed } = useSheetPresence();
  useImperativeHandle(ref, () => ({ open, close }));
  useCloseOnBlur(close);

  if (presence === 'closed') return null;

  return (
    <SheetPanel
      {...panelProps}
      isClosing={presence === 'closing'}
      onClose={close}
      onClosed={handleClosed}
    />
  );
}
