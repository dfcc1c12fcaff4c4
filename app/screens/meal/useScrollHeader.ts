import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/** How far the content scrolls before the top of the screen turns from a photo to paper. */
export const LIGHT_HEADER_SCROLL_OFFSET = 100;

/** Follows the content's scrolling for what lies over and under it. */
export function useScrollHeader() {
  const translationY = useSharedValue(0);
  const [statusBarStyle, setStatusBarStyle] = useState<'light-content' | 'dark-content'>(
    'light-content',
  );

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    translationY.set(y);
    setStatusBarStyle(y > LIGHT_HEADER_SCROLL_OFFSET ? 'dark-content' : 'light-content');
  }

  return { translationY, statusBarStyle, handleScroll };
}
