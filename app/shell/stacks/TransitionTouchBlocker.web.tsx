import { type EventArg } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export interface FocusEvents {
  addListener: <Type extends 'focus' | 'blur'>(
    type: Type,
    listener: (event: EventArg<Type>) => void,
  ) => () => void;
}

const BLOCKED_MS = 300;

/** Unlike phones, browsers accept taps during transitions, also the second of a double tap. */
export function TransitionTouchBlocker({ navigation }: { navigation: FocusEvents }) {
  const [isUp, setUp] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const stopListening = navigation.addListener('focus', () => {
      clearTimeout(timer);
      setUp(true);
      timer = setTimeout(() => setUp(false), BLOCKED_MS);
    });
    return () => {
      stopListening();
      clearTimeout(timer);
    };
  }, [navigation]);

  return isUp && <View aria-hidden style={StyleSheet.absoluteFill} />;
}
