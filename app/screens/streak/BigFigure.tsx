import { View } from 'react-native';
import Svg, { Text } from 'react-native-svg';
import { Fonts, useTheme } from '@/app/ui/theme';

const HEIGHT = 160;

interface FigureLayerProps {
  x: number;
  y: number;
  fill: string;
  stroke?: string;
  children: string;
}

/** Without a weight: for a heavy one Android would leave the face, which is heavy in itself. */
const FigureLayer = ({ children, ...look }: FigureLayerProps) => (
  <Text
    {...look}
    fontFamily={Fonts.SfProRounded.black}
    fontSize={132}
    strokeWidth={4}
    textAnchor="middle"
  >
    {children}
  </Text>
);

/** One large digit with an outline and a hard shadow. It shrinks where many stand in a row. */
export function BigFigure({ value, isWhite }: { value: string; isWhite: boolean }) {
  const colors = useTheme();
  const width = value === '1' ? 78 : 92;

  return (
    <View style={{ width, height: HEIGHT, flexShrink: 1 }}>
      <Svg
        aria-hidden
        width="100%"
        height="100%"
        viewBox={`${(92 - width) / 2} 0 ${width} ${HEIGHT}`}
      >
        <FigureLayer x={48} y={134} fill={colors.text}>
          {value}
        </FigureLayer>
        {/* The outline lies under the figure: the face's letters are made of strokes that overlap. */}
        <FigureLayer x={45} y={130} fill={colors.text} stroke={colors.text}>
          {value}
        </FigureLayer>
        <FigureLayer x={45} y={130} fill={isWhite ? colors.onDark : colors.brand}>
          {value}
        </FigureLayer>
      </Svg>
    </View>
  );
}
