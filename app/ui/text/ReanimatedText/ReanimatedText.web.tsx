import { useEffect, useRef } from 'react';
import { Text } from 'react-native';
import { useAnimatedReaction } from 'react-native-reanimated';
import { type ReanimatedTextProps } from './ReanimatedText.types';

export function ReanimatedText({ text, style, pointerEvents = 'none' }: ReanimatedTextProps) {
  const ref = useRef<Text>(null);

  function updateText(shown: string | number) {
    if (ref.current) (ref.current as unknown as HTMLElement).textContent = String(shown);
  }

  useEffect(() => updateText(text.get()), [text]);
  useAnimatedReaction(() => text.get(), updateText);

  return <Text ref={ref} numberOfLines={1} style={[{ pointerEvents }, style]} />;
}
