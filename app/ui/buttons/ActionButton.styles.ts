import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Typography } from '@/app/ui/theme';

const RADIUS = 20;

export function useActionButtonStyles({
  text,
  borderColor,
}: {
  text: string;
  borderColor?: string;
}) {
  const { bottom } = useSafeAreaInsets();

  return StyleSheet.create({
    box: { height: 64, alignSelf: 'stretch', borderRadius: RADIUS, overflow: 'hidden' },
    fixedToBottom: { position: 'absolute', left: 16, right: 16, bottom: bottom + 16 },
    surface: {
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      paddingHorizontal: 8,
      borderRadius: RADIUS,
      borderWidth: borderColor ? 1 : 0,
      borderColor,
    },
    content: {
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      paddingHorizontal: 16,
    },
    title: { ...Typography.Body17Semibold, color: text, textAlign: 'center', flexShrink: 1 },
  });
}
