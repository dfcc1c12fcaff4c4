import { Alert } from 'react-native';
import { type ShowAlert } from './alert.types';

/** The system's own dialog. */
export const showAlert: ShowAlert = (title, message, buttons, options) =>
  Alert.alert(title, message, buttons, options);
