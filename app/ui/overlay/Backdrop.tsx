import { Pressable, type PressableProps, StyleSheet } from 'react-native';

/** All that lies beside a layer's content. Keyboards and screen readers have other ways out. */
export const Backdrop = (props: Pick<PressableProps, 'disabled' | 'onPress'>) => (
  <Pressable {...props} accessible={false} tabIndex={-1} style={StyleSheet.absoluteFill} />
);
