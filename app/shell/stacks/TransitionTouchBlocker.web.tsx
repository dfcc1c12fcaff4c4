import { type EventArg } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export interface FocusEventEmitter {
  addListener: <Type extends 'focus' | 'blur'>(
    type: Type,
    listener: (event: EventArg<Type>) => void,
  ) => () => void;
}

const BLOCKED_MS = 300;

/** Blocks taps during transitions, as phones do, for example the second one of a double tap. */
export function TransitionTouchBlocker({ navigation }: { navigation: FocusEventEmitter }) {
  const [isBlocking, setBlocking] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const unsubscribe = navigation.addListener('focus', () => {
      clearTimeout(timer);
      setBlocking(true);
      timer = setTimeout(() => setBlocking(false), BLOCKED_MS);
    });
    return () => {
      unsubscribe();
      clearTimeout(timer);
    };
  }, [navigation]);

  return isBlocking && <View aria-hidden style={StyleSheet.absoluteFill} />;
}
