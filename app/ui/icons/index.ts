export { HomeIcons, Icons } from './Icons';
export type { IconComponent, IconProps } from './drawIcon';
