import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useCloseOnBlur } from '@/app/ui/overlay';
import { getContextMenuHandlers } from './getContextMenuHandlers';
import { MenuPanel } from './MenuPanel';
import { type MenuAnchor, type MenuEntry } from './types';

interface ContextMenuProps {
  accessibilityLabel: string;
  entries: MenuEntry[];
  /** Renders the element that the menu is anchored to. Call `open` on press or long press. */
  children: (open: () => void) => ReactNode;
}

/** Popup menu next to the element that opens it. */
export function ContextMenu({ accessibilityLabel, entries, children }: ContextMenuProps) {
  const container = useRef<View>(null);
  const [isOpen, setOpen] = useState(false);
  const [anchor, setAnchor] = useState<MenuAnchor>();
  const open = () => setOpen(true);

  useEffect(() => {
    if (!isOpen) return;
    container.current?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));
  }, [isOpen]);

  function close() {
    setOpen(false);
    setAnchor(undefined);
  }
  useCloseOnBlur(close);

  return (
    <View ref={container} collapsable={false} {...getContextMenuHandlers(open, isOpen)}>
      {children(open)}
      {anchor && (
        <MenuPanel
          accessibilityLabel={accessibilityLabel}
          anchor={anchor}
          entries={entries}
          onClose={close}
        />
      )}
    </View>
  );
}
