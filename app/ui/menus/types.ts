import { type IconComponent } from '@/app/ui/icons';

export interface MenuAction {
  /** Translated already. */
  title: string;
  onPress: () => void;
}

export interface MenuEntry extends MenuAction {
  Icon?: IconComponent;
  isDestructive?: boolean;
  /** Whether this is the present choice, in a menu that offers one. */
  isSelected?: boolean;
  /** Of the title, where it isn't the interface's, as in `pt-BR`. */
  language?: string;
}

/** Where in the window the menu's cause stands. */
export interface MenuAnchor {
  x: number;
  y: number;
  width: number;
  height: number;
}
