import { createContext } from 'react';
import { type IconComponent } from '@/app/ui/icons';

export enum ToastMode {
  default = 'default',
  error = 'error',
}

export interface ToastPayload {
  /** Already translated. */
  message: string;
  Icon?: IconComponent;
  iconColor?: string;
  backgroundColor?: string;
  mode?: ToastMode;
}

interface Toaster {
  /** Shows a message at the top and replaces the current one. */
  toast: (payload: ToastPayload) => void;
}

export const ToastContext = createContext<Toaster>({ toast: () => {} });

/** For errors outside of React. `ToastProvider` sets the implementation. */
export const globalToast = { showError: (_message: string) => {} };
