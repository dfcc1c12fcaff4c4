import { Text, type TextProps, useWindowDimensions } from 'react-native';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography } from '@/app/ui/theme';

const LINE_HEIGHT = 14;

export function AxisLabel({ style, ...props }: TextProps) {
  // More, and neighbours would touch. What a point says in large text, its tooltip does.
  const size = useAutoSizeStyle({ maxFontScale: 1.2 });
  // Phones enlarge a line with its text, but this one's place stays as it is.
  const lineHeight = LINE_HEIGHT / useWindowDimensions().fontScale;

  return (
    <Text
      {...props}
      numberOfLines={1}
      style={[size(Typography.Rounded11Medium), { lineHeight }, style]}
    />
  );
}
