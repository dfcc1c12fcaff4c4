import { KeyboardController } from 'react-native-keyboard-controller';

/** Call it before navigating: screen transitions are only smooth without a keyboard. */
export const dismissKeyboard = () =>
  KeyboardController.dismiss({ keepFocus: false, animated: false });
