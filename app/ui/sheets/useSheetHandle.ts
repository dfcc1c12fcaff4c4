import { type Ref, useImperativeHandle, useRef } from 'react';
import { type SheetHandle } from './Sheet';

/** For a component around a `Sheet`: gives it the sheet's handle, which whoever holds `ref` has too. */
export function useSheetHandle(ref: Ref<SheetHandle>) {
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open() ?? Promise.resolve(),
    close: () => sheet.current?.close(),
  }));
  return sheet;
}
