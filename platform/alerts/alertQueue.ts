import { createObservable } from '@/platform/observable';
import { type AlertButton, type AlertOptions } from './alert.types';

export type QueuedAlert = {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
};

const waiting = createObservable<readonly QueuedAlert[]>([]);
let lastId = 0;

function remove({ id }: QueuedAlert) {
  const left = waiting.get().filter(alert => alert.id !== id);
  const wasThere = left.length < waiting.get().length;
  if (wasThere) waiting.set(left);
  return wasThere;
}

/** Alerts of the browser version, which renders them one at a time. Always empty on phones. */
export const alertQueue = {
  getAll: waiting.get,
  subscribe: waiting.subscribe,
  add: (alert: Omit<QueuedAlert, 'id'>) =>
    waiting.set([...waiting.get(), { ...alert, id: ++lastId }]),
  /** Removes the alert, then calls the button's `onPress`. */
  press(alert: QueuedAlert, button: AlertButton) {
    if (remove(alert)) button.onPress?.();
  },
  /** Closes the alert if it is cancelable. */
  dismiss(alert: QueuedAlert) {
    if (alert.options.cancelable && remove(alert)) alert.options.onDismiss?.();
  },
};
