import { createContext } from 'react';
import { type IconComponent } from '@/app/ui/icons';

export enum ToastMode {
  default = 'default',
  error = 'error',
}

export interface ToastPayload {
  /** Translated text. */
  message: string;
  Icon?: IconComponent;
  iconColor?: string;
  backgroundColor?: string;
  /** Determines the default background. */
  mode?: ToastMode;
}

interface ToastContextValue {
  /** Shows a message at the top and replaces the current one. */
  toast: (payload: ToastPayload) => void;
}

export const ToastContext = createContext<ToastContextValue>({ toast: () => {} });

/** For errors outside of React. `ToastProvider` sets the implementation. */
export const globalToast = { showError: (_message: string) => {} };
