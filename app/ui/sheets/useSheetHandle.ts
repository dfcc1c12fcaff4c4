import { type Ref, useImperativeHandle, useRef } from 'react';
import { type SheetHandle } from './Sheet';

/** Forwards the handle of a `Sheet` to `ref` and returns a ref for the component's own use. */
export function useSheetHandle(ref: Ref<SheetHandle>) {
  const sheet = useRef<SheetHandle>(null);
  useImperativeHandle(ref, () => ({
    open: () => sheet.current?.open() ?? Promise.resolve(),
    close: () => sheet.current?.close(),
  }));
  return sheet;
}
