import { createObservable } from '@/platform/observable';
import { type AlertButton, type AlertOptions } from './alert.types';

export type QueuedAlert = {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
};

const queue = createObservable<readonly QueuedAlert[]>([]);
let lastId = 0;

function remove({ id }: QueuedAlert) {
  const remaining = queue.get().filter(alert => alert.id !== id);
  const isQueued = remaining.length < queue.get().length;
  if (isQueued) queue.set(remaining);
  return isQueued;
}

/** Alerts of the browser version, which renders them one at a time. Always empty on phones. */
export const alertQueue = {
  getAll: queue.get,
  subscribe: queue.subscribe,
  add: (alert: Omit<QueuedAlert, 'id'>) => queue.set([...queue.get(), { ...alert, id: ++lastId }]),
  press(alert: QueuedAlert, button: AlertButton) {
    if (remove(alert)) button.onPress?.();
  },
  dismiss(alert: QueuedAlert) {
    if (alert.options.cancelable && remove(alert)) alert.options.onDismiss?.();
  },
};
