export { ActionButton } from './ActionButton';
export { ActionButtonVariant } from './ActionButtonVariant';
export { HitArea } from './HitArea';
export { IconButton } from './IconButton';
export { ScalablePress } from './ScalablePress';
