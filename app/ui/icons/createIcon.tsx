import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { useIsRightToLeft } from './useIsRightToLeft';

/** A filled outline in the icon's colour, or a shape with a colour or a stroke of its own. */
export type Shape =
  | string
  | {
      d?: string;
      line?: string;
      color?: string;
      opacity?: number;
      weight?: number;
    };

export interface Drawing {
  /** 256 units square, like the open set's, if it says nothing else. */
  box?: [width: number, height: number];
  fit?: string;
  shapes: Shape[];
}

interface IconOptions {
  size?: number;
  color?: string;
  /** The colour of a disc behind it. */
  circleColor?: string;
  /** Part of the box that the drawing fills, for icons that stand small in their place. */
  scale?: number;
  /** Points along the line of reading, so it turns round in right-to-left layouts. */
  autoMirrored?: boolean;
}

interface IconProps extends Omit<SvgProps, 'fill' | 'viewBox' | 'children'> {
  /** Without it the drawing keeps its own colours. */
  fill?: string;
}

export type IconComponent = (props: IconProps) => React.JSX.Element;

const INK = '#222222';
const LARGE_SIZE = 32;
const MIRRORED = { transform: [{ scaleX: -1 }] };
/** In the browser a long text beside an icon would squeeze it otherwise. */
const RIGID = { flexShrink: 0 };

export function createIcon(drawing: string | Drawing, look: IconOptions = {}): IconComponent {
  const {
    box = [256, 256],
    fit,
    shapes,
  }: Drawing = typeof drawing === 'string' ? { shapes: [drawing] } : drawing;
  const [boxWidth, boxHeight] = box;
  const {
    size,
    color = INK,
    circleColor,
    scale = circleColor ? 0.5625 : 1,
    autoMirrored = false,
  } = look;
  const margin = (boxWidth * (1 / scale - 1)) / 2;
  const viewBox = `${-margin} ${-margin} ${boxWidth + 2 * margin} ${boxHeight + 2 * margin}`;
  const lineWeight = (size ?? 0) >= LARGE_SIZE ? 16 : 24;
  const defaultWidth = size ?? boxWidth;
  const defaultHeight = size ? (size * boxHeight) / boxWidth : boxHeight;

  return function Icon({
    fill = color,
    width = defaultWidth,
    height = defaultHeight,
    style,
    ...rest
  }) {
    const isMirrored = useIsRightToLeft() && autoMirrored;

    return (
      <Svg
        // Some screen readers say "image" for it.
        aria-hidden
        {...rest}
        width={width}
        height={height}
        viewBox={viewBox}
        preserveAspectRatio={fit}
        style={[RIGID, style, isMirrored && MIRRORED]}
      >
        {circleColor && (
          <Circle
            cx={boxWidth / 2}
            cy={boxHeight / 2}
            r={boxWidth / 2 + margin}
            fill={circleColor}
          />
        )}
        {shapes.map((shape, index) => {
          if (typeof shape === 'string') return <Path key={index} d={shape} fill={fill} />;
          const { d, line, opacity, weight = line ? lineWeight : 0 } = shape;
          const paint = shape.color ?? fill;

          return (
            <Path
              key={index}
              d={d ?? line}
              fill={d ? paint : 'none'}
              opacity={opacity}
              stroke={weight ? paint : undefined}
              strokeWidth={weight || undefined}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          );
        })}
      </Svg>
    );
  };
}
