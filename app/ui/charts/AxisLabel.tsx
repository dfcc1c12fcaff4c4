import { Text, type TextProps, useWindowDimensions } from 'react-native';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography } from '@/app/ui/theme';

const LINE_HEIGHT = 14;

export function AxisLabel({ style, ...props }: TextProps) {
  // Larger labels would overlap. The tooltip shows the point at full text size.
  const autoSize = useAutoSizeStyle({ maxFontScale: 1.2 });
  // React Native scales `lineHeight` with the font, but the label's height is fixed.
  const lineHeight = LINE_HEIGHT / useWindowDimensions().fontScale;

  return (
    <Text
      {...props}
      numberOfLines={1}
      style={[autoSize(Typography.Rounded11Medium), { lineHeight }, style]}
    />
  );
}
