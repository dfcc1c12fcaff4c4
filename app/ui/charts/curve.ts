/** `y` increases upwards. */
interface CurvePoint {
  x: number;
  y: number;
}

const getSlope = (from: CurvePoint, to: CurvePoint) => (to.y - from.y) / (to.x - from.x);

/** Horizontal at extrema and limited elsewhere, so that the curve never overshoots a point. */
function getTangent(previous: CurvePoint | undefined, point: CurvePoint, next?: CurvePoint) {
  const [slopeBefore, slopeAfter] = [
    previous && getSlope(previous, point),
    next && getSlope(point, next),
  ];
  if (slopeBefore === undefined || slopeAfter === undefined) return slopeBefore ?? slopeAfter ?? 0;
  return slopeBefore * slopeAfter > 0
    ? (2 * slopeBefore * slopeAfter) / (slopeBefore + slopeAfter)
    : 0;
}

/** SVG path of a smooth line through the points, from `start` to `end`. */
export function getCurvePath(points: CurvePoint[], start: number, end: number, height: number) {
  const formatPoint = (x: number, y: number) =>
    `${(x - start).toFixed(1)} ${(height - y).toFixed(1)}`;
  let path = '';

  points.forEach((to, index) => {
    const from = points[index - 1];
    if (!from || to.x < start || from.x > end) return;
    const third = (to.x - from.x) / 3;
    const startControl = formatPoint(
      from.x + third,
      from.y + third * getTangent(points[index - 2], from, to),
    );
    const endControl = formatPoint(
      to.x - third,
      to.y - third * getTangent(from, to, points[index + 1]),
    );
    path += `${path ? '' : `M${formatPoint(from.x, from.y)}`}C${startControl} ${endControl} ${formatPoint(to.x, to.y)}`;
  });
  return path;
}
