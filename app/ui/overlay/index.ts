export { Beside } from './Beside';
export { isCovered } from './coverage';
export { ModalLayer } from './ModalLayer';
export { Overlay } from './Overlay';
export { OverlayHost } from './OverlayHost';
export { useCloseWithScreen } from './useCloseWithScreen';
