import Svg, { Circle, Path, type SvgProps } from 'react-native-svg';
import { useIsRightToLeft } from './useIsRightToLeft';

/** A path filled with the icon's colour, or a shape: `d` is a filled path, `line` a stroked one. */
export type Shape =
  | string
  | {
      d?: string;
      line?: string;
      color?: string;
      opacity?: number;
      strokeWidth?: number;
    };

export interface Drawing {
  /** Size of the view box. Defaults to 256 × 256, as in Phosphor Icons. */
  box?: [width: number, height: number];
  preserveAspectRatio?: string;
  shapes: Shape[];
}

interface IconOptions {
  size?: number;
  color?: string;
  /** Colour of a circle behind the icon. */
  circleColor?: string;
  /** Fraction of the box that the drawing fills. */
  scale?: number;
  /** Mirrors the icon in right-to-left layouts. */
  autoMirrored?: boolean;
}

interface IconProps extends Omit<SvgProps, 'fill' | 'viewBox' | 'children'> {
  /** Replaces the icon's colour, except in shapes that have their own. */
  fill?: string;
}

export type IconComponent = (props: IconProps) => React.JSX.Element;

const DEFAULT_COLOR = '#222222';
/** From this size on, lines are as thin as in the regular weight of Phosphor Icons. */
const LARGE_SIZE = 32;
const MIRRORED = { transform: [{ scaleX: -1 }] };
/** Keeps browsers from shrinking the icon next to a long text. */
const NO_SHRINK = { flexShrink: 0 };

export function createIcon(drawing: string | Drawing, options: IconOptions = {}): IconComponent {
  const {
    box = [256, 256],
    preserveAspectRatio,
    shapes,
  }: Drawing = typeof drawing === 'string' ? { shapes: [drawing] } : drawing;
  const [boxWidth, boxHeight] = box;
  const {
    size,
    color = DEFAULT_COLOR,
    circleColor,
    scale = circleColor ? 0.5625 : 1,
    autoMirrored = false,
  } = options;
  const margin = (boxWidth * (1 / scale - 1)) / 2;
  const viewBox = `${-margin} ${-margin} ${boxWidth + 2 * margin} ${boxHeight + 2 * margin}`;
  const defaultStrokeWidth = (size ?? 0) >= LARGE_SIZE ? 16 : 24;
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
        // Some screen readers would announce "image".
        aria-hidden
        {...rest}
        width={width}
        height={height}
        viewBox={viewBox}
        preserveAspectRatio={preserveAspectRatio}
        style={[NO_SHRINK, style, isMirrored && MIRRORED]}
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
          const { d, line, opacity, strokeWidth = line ? defaultStrokeWidth : 0 } = shape;
          const shapeColor = shape.color ?? fill;

          return (
            <Path
              key={index}
              d={d ?? line}
              fill={d ? shapeColor : 'none'}
              opacity={opacity}
              stroke={strokeWidth ? shapeColor : undefined}
              strokeWidth={strokeWidth || undefined}
              strokeLinecap="round"
              strokeLinejoin="round"
            />
          );
        })}
      </Svg>
    );
  };
}
