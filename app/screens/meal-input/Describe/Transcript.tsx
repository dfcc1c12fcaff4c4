import { useRef } from 'react';
import { ScrollView, type StyleProp, Text, type TextStyle } from 'react-native';

export function Transcript({ text, style }: { text: string; style: StyleProp<TextStyle> }) {
  const scroll = useRef<ScrollView>(null);

  return (
    <ScrollView
      ref={scroll}
      showsVerticalScrollIndicator={false}
      onContentSizeChange={() => scroll.current?.scrollToEnd()}
    >
      <Text accessibilityLiveRegion="polite" style={style}>
        {text}
      </Text>
    </ScrollView>
  );
}
