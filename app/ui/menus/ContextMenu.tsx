import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { menuEvents } from './menuEvents';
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
  const [place, setPlace] = useState<View | null>(null);
  const [anchor, setAnchor] = useState<MenuAnchor>();

  const open = () =>
    place?.measureInWindow((x, y, width, height) => setAnchor({ x, y, width, height }));

  return (
    <View ref={setPlace} collapsable={false} {...menuEvents(open)}>
      {children(open)}
      {anchor && (
        <MenuPanel
          accessibilityLabel={accessibilityLabel}
          anchor={anchor}
          entries={entries}
          onClose={() => setAnchor(undefined)}
        />
      )}
    </View>
  );
}
