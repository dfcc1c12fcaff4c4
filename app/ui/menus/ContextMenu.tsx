import { type ReactNode, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useCloseOnBlur } from '@/app/ui/overlay';
import { getContextMenuHandlers } from './getContextMenuHandlers';
import { MenuPanel } from './MenuPanel';
import { type MenuAnchor, type MenuEntry } from './types';

interface ContextMenuProps {
  /** Names the menu to a screen reader. */
  accessibilityLabel: string;
  entries: MenuEntry[];
  /** Draws what the menu drops from, with the way to open it: by a press or by a long one. */
  children: (open: () => void) => ReactNode;
}

/** A short list of things to do, beside what they are done with. */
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
