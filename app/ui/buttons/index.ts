export { ActionButton } from './ActionButton';
export { ActionButtonVariant } from './ActionButtonVariant';
export { CloseButton } from './CloseButton';
export { HitArea } from './HitArea';
export { IconButton } from './IconButton';
export { PressableScale } from './PressableScale';
export { RoundButton } from './RoundButton';
export { ScalablePress } from './ScalablePress';
