export { ToastContext, ToastMode, type ToastPayload } from './ToastContext';
export { ToastProvider } from './ToastProvider';
export { useToast } from './useToast';
