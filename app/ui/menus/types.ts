import { type IconComponent } from '@/app/ui/icons';

export interface MenuAction {
  /** Already translated. */
  title: string;
  onPress: () => void;
}

export interface MenuEntry extends MenuAction {
  Icon?: IconComponent;
  isDestructive?: boolean;
  /** Shows a checkmark. Set it on every entry of a menu that selects one option. */
  isSelected?: boolean;
  /** Language of the title if it differs from the app's, such as `pt-BR`. */
  language?: string;
}

/** Position of the element that opens the menu, in window coordinates. */
export interface MenuAnchor {
  x: number;
  y: number;
  width: number;
  height: number;
}
