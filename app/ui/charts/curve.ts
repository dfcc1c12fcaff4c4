/** `y` increases upwards. */
interface CurvePoint {
  x: number;
  y: number;
}

const getSlope = (from: CurvePoint, to: CurvePoint) => (to.y - from.y) / (to.x - from.x);

/** Horizontal at extrema and limited elsewhere, so that the curve never overshoots a point. */
function getTangent(before: CurvePoint | undefined, at: CurvePoint, after?: CurvePoint) {
  const [arriving, leaving] = [before && getSlope(before, at), after && getSlope(at, after)];
  if (arriving === undefined || leaving === undefined) return arriving ?? leaving ?? 0;
  return arriving * leaving > 0 ? (2 * arriving * leaving) / (arriving + leaving) : 0;
}

/** SVG path of a smooth line through the points, from `start` to `end`. */
export function getCurvePath(points: CurvePoint[], start: number, end: number, height: number) {
  const write = (x: number, y: number) => `${(x - start).toFixed(1)} ${(height - y).toFixed(1)}`;
  let path = '';

  points.forEach((to, index) => {
    const from = points[index - 1];
    if (!from || to.x < start || from.x > end) return;
    const third = (to.x - from.x) / 3;
    const leave = write(from.x + third, from.y + third * getTangent(points[index - 2], from, to));
    const arrive = write(to.x - third, to.y - third * getTangent(from, to, points[index + 1]));
    path += `${path ? '' : `M${write(from.x, from.y)}`}C${leave} ${arrive} ${write(to.x, to.y)}`;
  });
  return path;
}
