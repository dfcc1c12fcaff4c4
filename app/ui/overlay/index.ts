export { Backdrop } from './Backdrop';
export { isModalOpen } from './modalStack';
export { ModalLayer } from './ModalLayer';
export { Overlay } from './Overlay';
export { OverlayHost } from './OverlayHost';
export { useCloseOnBlur } from './useCloseOnBlur';
