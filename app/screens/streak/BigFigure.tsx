import { View } from 'react-native';
import Svg, { Text } from 'react-native-svg';
import { Fonts, useTheme } from '@/app/ui/theme';

const HEIGHT = 160;
const WIDTH = 92;
const WIDTH_OF_DIGIT_ONE = 78;

interface DigitLayerProps {
  x: number;
  y: number;
  fill: string;
  stroke?: string;
  children: string;
}

/** No `fontWeight`: for a bold weight, Android would replace this font, which is already heavy. */
const DigitLayer = ({ children, ...textProps }: DigitLayerProps) => (
  <Text
    {...textProps}
    fontFamily={Fonts.SfProRounded.black}
    fontSize={132}
    strokeWidth={4}
    textAnchor="middle"
  >
    {children}
  </Text>
);

/** A digit with an outline and an offset shadow. */
export function BigFigure({ value, isWhite }: { value: string; isWhite: boolean }) {
  const colors = useTheme();
  const width = value === '1' ? WIDTH_OF_DIGIT_ONE : WIDTH;

  return (
    <View style={{ width, height: HEIGHT, flexShrink: 1 }}>
      <Svg
        aria-hidden
        width="100%"
        height="100%"
        viewBox={`${(WIDTH - width) / 2} 0 ${width} ${HEIGHT}`}
      >
        <DigitLayer x={48} y={134} fill={colors.text}>
          {value}
        </DigitLayer>
        {/* Below the fill, which hides the outlines of the glyph's overlapping strokes. */}
        <DigitLayer x={45} y={130} fill={colors.text} stroke={colors.text}>
          {value}
        </DigitLayer>
        <DigitLayer x={45} y={130} fill={isWhite ? colors.onDark : colors.brand}>
          {value}
        </DigitLayer>
      </Svg>
    </View>
  );
}
