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

/**
 * A browser has no dialog of the system's, so the app draws the first of these itself. On a phone
 * the queue stays empty.
 */
export const alertQueue = {
  getAll: waiting.get,
  subscribe: waiting.subscribe,
  add: (alert: Omit<QueuedAlert, 'id'>) =>
    waiting.set([...waiting.get(), { ...alert, id: ++lastId }]),
  /** Takes the alert away, then runs the pressed button. */
  press(alert: QueuedAlert, button: AlertButton) {
    if (remove(alert)) button.onPress?.();
  },
  /** A tap beside the alert, or the back button; an alert that isn't cancelable stays. */
  dismiss(alert: QueuedAlert) {
    if (alert.options.cancelable && remove(alert)) alert.options.onDismiss?.();
  },
};
