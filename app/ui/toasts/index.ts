export { ToastContext, ToastMode, type ToastPayload } from './ToastContext';
export { ToastProvider } from './ToastProvider';
