import { useState } from 'react';
import { type NativeScrollEvent, type NativeSyntheticEvent } from 'react-native';
import { useSharedValue } from 'react-native-reanimated';

/** Scroll offset at which the status bar and the top buttons change from light to dark. */
export const DARK_CONTENT_SCROLL_OFFSET = 100;

/** `translationY` is the scroll offset, for the header and the top buttons. */
export function useScrollHeader() {
  const translationY = useSharedValue(0);
  const [statusBarStyle, setStatusBarStyle] = useState<'light-content' | 'dark-content'>(
    'light-content',
  );

  function handleScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const { y } = nativeEvent.contentOffset;
    translationY.set(y);
    setStatusBarStyle(y > DARK_CONTENT_SCROLL_OFFSET ? 'dark-content' : 'light-content');
  }

  return { translationY, statusBarStyle, handleScroll };
}
