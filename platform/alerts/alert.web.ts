import { type ShowAlert } from './alert.types';
import { alertQueue } from './alertQueue';

export const showAlert: ShowAlert = (title, message, buttons = [], options = {}) =>
  alertQueue.add({
    title,
    message,
    buttons: buttons.length > 0 ? buttons : [{ text: 'OK' }],
    options,
  });
