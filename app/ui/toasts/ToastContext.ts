import { createContext } from 'react';
import { type IconComponent } from '@/app/ui/icons';

export enum ToastMode {
  default = 'default',
  error = 'error',
}

export interface ToastPayload {
  /** Translated already. */
  message: string;
  Icon?: IconComponent;
  iconColor?: string;
  backgroundColor?: string;
  mode?: ToastMode;
}

interface Toaster {
  /** Shows a short message at the top, in place of one that is shown. */
  toast: (payload: ToastPayload) => void;
}

export const ToastContext = createContext<Toaster>({ toast: () => {} });

/** For what fails outside the screens; whoever shows the app's toasts puts in how. */
export const globalToast = { showError: (_message: string) => {} };
