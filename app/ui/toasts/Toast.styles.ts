import { StyleSheet } from 'react-native';
import { Typography } from '@/app/ui/theme';

export function useToastStyles(backgroundColor: string, color: string) {
  return StyleSheet.create({
    container: { alignSelf: 'stretch', alignItems: 'center' },
    pill: {
      position: 'absolute',
      top: 0,
      maxWidth: '100%',
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 4,
      paddingVertical: 14,
      paddingHorizontal: 20,
      borderRadius: 28,
      backgroundColor,
      boxShadow: '0px 20px 50px rgba(0, 0, 0, 0.3)',
    },
    message: {
      ...Typography.Subheadline15Medium,
      color,
      flexShrink: 1,
      marginEnd: 4,
    },
  });
}
