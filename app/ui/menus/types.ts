import { type IconComponent } from '@/app/ui/icons';

export interface MenuEntry {
  /** Translated already. */
  title: string;
  Icon?: IconComponent;
  isDestructive?: boolean;
  /** Whether this is the present choice, in a menu that offers one. */
  isSelected?: boolean;
  onPress: () => void;
}

/** Where in the window the menu's cause stands. */
export interface MenuAnchor {
  x: number;
  y: number;
  width: number;
  height: number;
}
