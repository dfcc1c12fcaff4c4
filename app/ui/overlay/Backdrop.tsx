import { Pressable, type PressableProps, StyleSheet } from 'react-native';

/** Invisible pressable behind a modal. Keyboards and screen readers use the back action. */
export const Backdrop = (props: Pick<PressableProps, 'disabled' | 'onPress'>) => (
  <Pressable {...props} accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} />
);
