import { showAlert } from './alert';
import { type AlertButton, type AlertOptions } from './alert.types';

/** Shows an alert and resolves once a button is pressed or it is dismissed. */
export const alertAsync = (
  title: string,
  message?: string,
  buttons: AlertButton[] = [],
  options: AlertOptions = {},
) =>
  new Promise<void>(resolve => {
    const resolveAfter = (callback?: () => void) => () => {
      callback?.();
      resolve();
    };
    showAlert(
      title,
      message,
      (buttons.length > 0 ? buttons : [{ text: 'OK' }]).map(button => ({
        ...button,
        onPress: resolveAfter(button.onPress),
      })),
      { ...options, onDismiss: resolveAfter(options.onDismiss) },
    );
  });
