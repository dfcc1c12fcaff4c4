/*
 * Styles the content of a modal, which stacks an image, texts, custom content and buttons. The
 * bottom inset is part of the padding, because a docked sheet reaches the window's edge.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography, useTheme } from '@/app/ui/theme';

export function useBaseModalStyles() {
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();

  // Negative top margins shorten the 40 below the preceding text: a description ends up 40 - 32 =
  // 8 below the title, custom content 40 - 12 = 28 below the text.
  return StyleSheet.create({
    content: { alignItems: 'center', paddingHorizontal: 16, paddingBottom: bottom + 12 },
    image: { width: 104, height: 104, marginTop: 26, marginBottom: -2 },
    title: {
      ...Typography.Title22Bold,
      color: colors.text,
      textAlign: 'center',
      marginHorizontal: 12,
      marginTop: 26,
      marginBottom: 40,
    },
    description: {
      ...Typography.Subheadline15Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      marginHorizontal: 12,
      marginTop: -32,
      marginBottom: 40,
    },
    custom: { alignSelf: 'stretch', alignItems: 'center', marginTop: -12, marginBottom: 16 },
    button: { marginTop: 8 },
  });
}
