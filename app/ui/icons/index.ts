export { HomeIcons, Icons } from './Icons';
export type { IconComponent } from './createIcon';
