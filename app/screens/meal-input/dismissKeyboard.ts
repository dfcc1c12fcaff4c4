import { KeyboardController } from 'react-native-keyboard-controller';

/** Screens change smoothly only when the keyboard has gone. */
export const dismissKeyboard = () =>
  KeyboardController.dismiss({ keepFocus: false, animated: false });
