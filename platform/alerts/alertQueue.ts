import { type AlertButton, type AlertOptions } from './alert.types';

export type QueuedAlert = {
  id: number;
  title: string;
  message?: string;
  buttons: AlertButton[];
  options: AlertOptions;
};

let waiting: readonly QueuedAlert[] = [];
let lastId = 0;
const listeners = new Set<() => void>();

function change(next: readonly QueuedAlert[]) {
  waiting = next;
  listeners.forEach(listener => listener());
}

function remove({ id }: QueuedAlert) {
  const left = waiting.filter(alert => alert.id !== id);
  const wasThere = left.length < waiting.length;
  if (wasThere) change(left);
  return wasThere;
}

/**
 * A browser has no dialog of the system's, so the app draws the first of these itself. On a phone
 * the queue stays empty. `subscribe` and `getAll` fit `useSyncExternalStore`.
 */
export const alertQueue = {
  getAll: () => waiting,
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => {
      listeners.delete(listener);
    };
  },
  add(alert: Omit<QueuedAlert, 'id'>) {
    change([...waiting, { ...alert, id: ++lastId }]);
  },
  /** Takes the alert away, then runs the pressed button. */
  press(alert: QueuedAlert, button: AlertButton) {
    if (remove(alert)) button.onPress?.();
  },
  /** A tap beside the alert, or the back button; an alert that isn't cancelable stays. */
  dismiss(alert: QueuedAlert) {
    if (alert.options.cancelable && remove(alert)) alert.options.onDismiss?.();
  },
};
