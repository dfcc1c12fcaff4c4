/** Food seen from above, in a box of 512 × 512 with the plate in the centre. */

import {
  WHITE,
  ball,
  withBlur,
  seededRandom,
  clip,
  ellipsePath,
  gradientBackground,
  line,
  lighten,
  mix,
  transform,
  radial,
  darken,
  withShadow,
  shadedShape,
} from './svg.mjs';

const MIDDLE = 256;

// Layout

const placeFlat = (x, y, content, rotation = 0, scale = 1) =>
  transform(content, { x: MIDDLE + x, y: MIDDLE + y, rotation, scale });

/** Positions content relative to the centre, with a shadow below it. */
export const place = (x, y, content, rotation = 0, scale = 1) =>
  withShadow(placeFlat(x, y, content, rotation, scale), { y: 4, blur: 4, opacity: 0.3 });

export const placeInRing = (count, radius, draw, from = 0, arc = 360) =>
  Array.from({ length: count }, (_, i) => {
    const angle = from + (arc / (arc === 360 ? count : count - 1)) * i;
    const a = (angle * Math.PI) / 180;
    return draw(Math.cos(a) * radius, Math.sin(a) * radius, angle, i);
  }).join('');

/** Distributes items randomly in a circle, without overlaps. */
export function scatter(seed, count, radius, minDistance, draw, [cx, cy] = [0, 0]) {
  const random = seededRandom(seed);
  const points = [];
  for (let tries = 0; points.length < count && tries < 4000; tries += 1) {
    const a = random(0, Math.PI * 2);
    const r = radius * Math.sqrt(random());
    const [x, y] = [cx + Math.cos(a) * r, cy + Math.sin(a) * r];
    if (points.every(([px, py]) => Math.hypot(px - x, py - y) >= minDistance)) points.push([x, y]);
  }
  return points
    .sort((p, q) => p[1] - q[1])
    .map(([x, y], i) => draw(x, y, random(0, 360), i, random))
    .join('');
}

export const scatterMixed = (items, seed, count, radius, minDistance, center) =>
  scatter(
    seed,
    count,
    radius,
    minDistance,
    (x, y, rotation, i) => place(x, y, items[i % items.length], rotation),
    center,
  );

// Tables, plates and bowls

export const table = color =>
  gradientBackground([lighten(color, 0.45), color], [512, 512], { x2: 1 });

export function plate() {
  const rim = radial(
    [
      [0, WHITE],
      [0.6, WHITE],
      [1, mix(WHITE, '#8E86B5', 0.35)],
    ],
    { cx: 0.35, cy: 0.3, r: 0.8 },
  );
  const well = radial(
    [
      [0, mix(WHITE, '#8E86B5', 0.22)],
      [0.75, mix(WHITE, '#8E86B5', 0.06)],
      [1, WHITE],
    ],
    { cx: 0.5, cy: 0.42, r: 0.55 },
  );
  return (
    rim.def +
    well.def +
    withShadow(`<circle cx="256" cy="256" r="240" fill="${rim.url}"/>`, {
      y: 10,
      blur: 14,
      opacity: 0.3,
    }) +
    `<circle cx="256" cy="256" r="204" fill="${well.url}"/><circle cx="256" cy="256" r="204" fill="none" stroke="#FFFFFF" stroke-width="3" opacity="0.8"/>`
  );
}

export function bowl(color, baseColor, content) {
  const rim = radial(
    [
      [0, lighten(color, 0.5)],
      [0.6, color],
      [1, darken(color, 0.28)],
    ],
    { cx: 0.35, cy: 0.3, r: 0.8 },
  );
  const inside = ellipsePath(256, 256, 212);
  const edge = `<circle cx="256" cy="256" r="222" fill="none" stroke="${darken(baseColor, 0.55)}" stroke-width="26" opacity="0.55"/>`;
  return (
    rim.def +
    withShadow(`<circle cx="256" cy="256" r="240" fill="${rim.url}"/>`, {
      y: 10,
      blur: 14,
      opacity: 0.34,
    }) +
    clip(
      inside,
      `${shadedShape(inside, baseColor, { light: 0.3, shade: 0.16 })}${withBlur(edge, 9)}${content}`,
    ) +
    `<circle cx="256" cy="256" r="213" fill="none" stroke="${lighten(color, 0.6)}" stroke-width="3" opacity="0.75"/>`
  );
}

export function board() {
  const color = '#D9A066';
  const grain = [-150, -104, -58, -10, 38, 84, 130, 172]
    .map(
      (y, i) =>
        `<path d="M30 ${256 + y}C150 ${246 + y + (i % 3) * 8} 330 ${270 + y - (i % 2) * 14} 482 ${254 + y}" fill="none" stroke="${darken(color, 0.3)}" stroke-width="${2 + (i % 3)}" opacity="0.2"/>`,
    )
    .join('');
  const shape = ellipsePath(256, 256, 240);
  return (
    withShadow(shadedShape(shape, color, { shade: 0.2 }), { y: 10, blur: 14, opacity: 0.32 }) +
    clip(shape, grain) +
    `<circle cx="256" cy="256" r="232" fill="none" stroke="${lighten(color, 0.5)}" stroke-width="4" opacity="0.6"/>`
  );
}

export const scaleAroundCenter = (content, scale) =>
  transform(content, { x: MIDDLE * (1 - scale), y: MIDDLE * (1 - scale), scale });

export const smallBowl = (baseColor, content) =>
  transform(transform(bowl(WHITE, baseColor, content), { x: -256, y: -256 }), { scale: 0.36 });

// Bases and sauces

export function grains(
  seed,
  [cx, cy],
  radius,
  color,
  { count = 260, length = 8, width = 3.6 } = {},
) {
  const random = seededRandom(seed);
  const heap = ball(cx, cy, radius, darken(color, 0.07), radius * 0.96, { light: 0.5, shade: 0.2 });
  const list = Array.from({ length: count }, () => {
    const a = random(0, Math.PI * 2);
    const r = radius * 0.98 * Math.sqrt(random());
    const tone = random() < 0.5 ? lighten(color, random(0.2, 0.9)) : darken(color, random(0, 0.14));
    return `<ellipse rx="${length * random(0.8, 1.15)}" ry="${width}" fill="${tone}" transform="translate(${cx + Math.cos(a) * r} ${cy + Math.sin(a) * r}) rotate(${random(0, 180)})"/>`;
  });
  return withShadow(transform(heap + list.join(''), { x: MIDDLE, y: MIDDLE }), {
    y: 5,
    blur: 5,
    opacity: 0.3,
  });
}

export const rice = (seed, center, radius) => grains(seed, center, radius, '#FBF6EA');
export const quinoa = (seed, center, radius) =>
  grains(seed, center, radius, '#EBCF97', { count: 420, length: 4.6, width: 4 });

export function leaves(
  seed,
  {
    count = 34,
    radius = 138,
    center = [0, 0],
    colors = ['#6CC24A', '#4FA83D', '#8FD65B'],
    scale = 1,
  } = {},
) {
  return scatter(
    seed,
    count,
    radius,
    15,
    (x, y, rotation, i, random) =>
      place(x, y, leaf(colors[i % colors.length]), rotation, scale * random(0.85, 1.2)),
    center,
  );
}

export const specks = (seed, count, radius, color, size, center) =>
  scatter(
    seed,
    count,
    radius,
    3,
    (x, y) => `<circle cx="${MIDDLE + x}" cy="${MIDDLE + y}" r="${size}" fill="${color}"/>`,
    center,
  );

export function drizzle(d, color, weight = 9) {
  return withShadow(
    placeFlat(
      0,
      0,
      line(d, color, weight) +
        line(
          d,
          lighten(color, 0.7),
          weight * 0.25,
          `transform="translate(-1.500 -${weight * 0.2})" opacity="0.8"`,
        ),
    ),
    { y: 2, blur: 2, opacity: 0.25 },
  );
}

/** A soft heap of lumps, such as cottage cheese, cream, mash or tuna. */
export function lumps(seed, center, radius, color, { count, size, minDistance }) {
  return (
    placeFlat(0, 0, ball(center[0], center[1], radius, darken(color, 0.1))) +
    scatter(
      seed,
      count,
      radius,
      minDistance,
      (x, y, rotation, i, random) => {
        const r = size * random(0.7, 1.15);
        return placeFlat(
          x,
          y,
          ball(0, 0, r, color, r * random(0.75, 1), { shade: 0.16, light: 0.6 }),
          rotation % 40,
        );
      },
      center,
    )
  );
}

// Pieces

const vein = (length, color) => line(`M0 ${-length}V${length * 0.8}`, color, 2.5, 'opacity="0.7"');
const leaf = (color = '#6CC24A') =>
  shadedShape('M0 -38C22 -26 26 6 12 26C8 34 -8 34 -12 26C-26 6 -22 -26 0 -38Z', color, {
    shade: 0.2,
  }) + vein(28, lighten(color, 0.55));
export const romaine = color =>
  shadedShape(
    'M0 -58C14 -60 24 -48 22 -36C34 -26 28 -8 26 2C28 18 18 40 8 54H-8C-18 40 -28 18 -26 2C-28 -8 -34 -26 -22 -36C-24 -48 -14 -60 0 -58Z',
    color,
    { shade: 0.18 },
  ) + `<path d="M0 -40C-3 0 -5 30 -7 54H7C5 30 3 0 0 -40Z" fill="#EDF7CF" opacity="0.9"/>`;
export const herb = () =>
  [-52, 0, 52]
    .map(rotation =>
      transform(
        shadedShape('M0 0C-11 -8 -10 -24 0 -31C10 -24 11 -8 0 0Z', '#4FA83D', { shade: 0.15 }),
        {
          rotation,
        },
      ),
    )
    .join('');
export const dill = (color = '#4C9A3A') =>
  Array.from({ length: 7 }, (_, i) =>
    line(
      `M0 ${26 - i * 8}L${-17 + i} ${12 - i * 8}M0 ${26 - i * 8}L${17 - i} ${12 - i * 8}`,
      i % 2 ? lighten(color, 0.2) : color,
      3,
    ),
  ).join('') + line('M0 40V-36', color, 3.5);

export function cucumber(r = 31) {
  return (
    ball(0, 0, r, '#3F9248') +
    ball(0, 0, r * 0.87, '#CFEBA8', r * 0.87, { shade: 0.06 }) +
    ball(0, 0, r * 0.52, '#E6F6C8', r * 0.52, { shade: 0.04 }) +
    Array.from(
      { length: 6 },
      (_, i) =>
        `<ellipse cy="${-r * 0.34}" rx="${r * 0.07}" ry="${r * 0.13}" fill="#A9D27E" transform="rotate(${i * 60})"/>`,
    ).join('')
  );
}
const grillMarks = (color, lines, length) =>
  lines.map(y => line(`M${-length} ${y}H${length}`, color, 5, 'opacity="0.55"')).join('');
export const zucchini = (r = 33) =>
  ball(0, 0, r, '#4C8F3C') +
  ball(0, 0, r * 0.89, '#E5E9A6', r * 0.89, { shade: 0.12 }) +
  grillMarks('#8A5A22', [-11, 1, 13], r * 0.55);
export const eggplant = r =>
  ball(0, 0, r, '#4E2C66', r * 0.84) +
  ball(0, 0, r * 0.9, '#E2C28B', r * 0.74, { shade: 0.2 }) +
  grillMarks('#7A4A20', [-16, 0, 16], r * 0.56);

export function tomatoSlice(r = 33) {
  return (
    ball(0, 0, r, '#E23B2E') +
    ball(0, 0, r * 0.86, '#FF6A50', r * 0.86, { shade: 0.1 }) +
    Array.from(
      { length: 5 },
      (_, i) =>
        `<g transform="rotate(${i * 72})"><path d="M0 ${-r * 0.2}C${r * 0.3} ${-r * 0.34} ${r * 0.3} ${-r * 0.72} 0 ${-r * 0.72}C${-r * 0.3} ${-r * 0.72} ${-r * 0.3} ${-r * 0.34} 0 ${-r * 0.2}Z" fill="#D92C2C" opacity="0.75"/><circle cy="${-r * 0.52}" r="${r * 0.08}" fill="#FFD27A"/><circle cx="${r * 0.1}" cy="${-r * 0.38}" r="${r * 0.06}" fill="#FFD27A"/></g>`,
    ).join('')
  );
}
export const cherryTomato = (r = 23, color = '#F0402F') =>
  ball(0, 0, r, color) +
  `<ellipse cx="${-r * 0.35}" cy="${-r * 0.42}" rx="${r * 0.26}" ry="${r * 0.16}" fill="#FFFFFF" opacity="0.6" transform="rotate(-30 ${-r * 0.35} ${-r * 0.42})"/>`;

function citrus(r, skin, flesh) {
  return (
    ball(0, 0, r, skin) +
    `<circle r="${r * 0.86}" fill="#FFF9DC"/>` +
    Array.from(
      { length: 8 },
      (_, i) =>
        `<path d="M0 ${-r * 0.08}L${r * 0.24} ${-r * 0.7}Q0 ${-r * 0.86} ${-r * 0.24} ${-r * 0.7}Z" fill="${flesh}" transform="rotate(${i * 45})"/>`,
    ).join('')
  );
}
export const lemonWedge = (skin = '#FFCB2E', flesh = '#FFE36B') =>
  clip('M-40 -40H40V0H-40Z', citrus(34, skin, flesh));

const blueberry = (r = 15) =>
  ball(0, 0, r, '#5562C9') +
  `<path d="M0 ${-r * 0.42}L${r * 0.14} ${-r * 0.12}L${r * 0.44} ${-r * 0.06}L${r * 0.2} ${r * 0.14}L${r * 0.26} ${r * 0.42}L0 ${r * 0.26}L${-r * 0.26} ${r * 0.42}L${-r * 0.2} ${r * 0.14}L${-r * 0.44} ${-r * 0.06}L${-r * 0.14} ${-r * 0.12}Z" fill="#2F327F"/>`;
export const raspberry = (r = 19) =>
  ball(0, 0, r, '#D92B5B') +
  [
    [0, 0],
    ...Array.from({ length: 6 }, (_, i) => [
      Math.cos((i * Math.PI) / 3) * r * 0.62,
      Math.sin((i * Math.PI) / 3) * r * 0.62,
    ]),
  ]
    .map(([x, y]) => ball(x, y, r * 0.34, '#FF5F86'))
    .join('');
const strawberry = () =>
  shadedShape(
    'M0 30C-20 22 -32 0 -26 -16C-20 -28 -8 -26 0 -20C8 -26 20 -28 26 -16C32 0 20 22 0 30Z',
    '#EE2F45',
  ) +
  shadedShape(
    'M0 21C-13 14 -21 -1 -17 -11C-13 -18 -5 -16 0 -12C5 -16 13 -18 17 -11C21 -1 13 14 0 21Z',
    '#FF8C8F',
    { shade: 0.05 },
  ) +
  line('M0 -6V10', '#FFF1EA', 6);
export const berries = (seed, count, radius, minDistance, center) =>
  scatterMixed(
    [strawberry(), blueberry(), raspberry(), blueberry()],
    seed,
    count,
    radius,
    minDistance,
    center,
  );

export const banana = (r = 27) =>
  ball(0, 0, r, '#F4D67C') +
  ball(0, 0, r * 0.88, '#FFF1BF', r * 0.88, { shade: 0.06 }) +
  [0, 120, 240]
    .map(
      rotation =>
        `<ellipse cy="${-r * 0.25}" rx="${r * 0.08}" ry="${r * 0.2}" fill="#C9A456" opacity="0.7" transform="rotate(${rotation})"/>`,
    )
    .join('');
export const peach = () =>
  shadedShape('M-42 10C-32 -30 32 -30 42 10C22 -4 -22 -4 -42 10Z', '#FFA53D') +
  line('M-36 0C-24 -24 24 -24 36 0', '#F2603E', 5, 'opacity="0.8"');
export const appleSlice = () =>
  shadedShape('M-50 14C-40 -38 40 -38 50 14C26 0 -26 0 -50 14Z', '#FFF3D2', { shade: 0.08 }) +
  line('M-47 8C-36 -35 36 -35 47 8', '#E5353F', 8);
export const pineapple = () =>
  shadedShape('M-24 22L-15 -22Q0 -32 15 -22L24 22Q0 32 -24 22Z', '#FFCF3A', { shade: 0.18 }) +
  line('M-9 -18L-12 20M1 -20V22M11 -18L14 20', '#F0A31C', 3, 'opacity="0.7"');

export const avocadoHalf = () =>
  shadedShape(
    'M0 -66C20 -66 28 -44 36 -20C50 14 38 58 0 58C-38 58 -50 14 -36 -20C-28 -44 -20 -66 0 -66Z',
    '#3B6B34',
  ) +
  shadedShape(
    'M0 -58C15 -58 22 -38 30 -16C42 14 32 50 0 50C-32 50 -42 14 -30 -16C-22 -38 -15 -58 0 -58Z',
    '#D3E86B',
    { light: 0.5, shade: 0.12 },
  ) +
  ball(0, 16, 22, '#8A5530');
export const avocadoSlices = count =>
  Array.from({ length: count }, (_, i) =>
    withShadow(
      transform(
        shadedShape(
          'M-11 -48C10 -44 22 -16 16 18C12 42 -2 50 -12 46C2 20 2 -20 -11 -48Z',
          '#C6E05A',
          {
            light: 0.5,
            shade: 0.12,
          },
        ) + line('M-8 -47C14 -40 24 -14 17 18C13 40 0 49 -11 46', '#4B8038', 4),
        { x: (i - (count - 1) / 2) * 17, rotation: (i - (count - 1) / 2) * 5 },
      ),
      { y: 2, blur: 2, opacity: 0.2 },
    ),
  ).join('');

export const friedEgg = () =>
  shadedShape(
    'M-66 -6C-72 -44 -34 -68 -2 -58C24 -76 68 -52 66 -14C80 14 56 56 20 54C-8 74 -52 58 -58 30C-68 22 -68 6 -66 -6Z',
    '#FFFDF6',
    { shade: 0.12, light: 0.2 },
  ) +
  ball(-2, -2, 29, '#FFB21F') +
  `<ellipse cx="-12" cy="-13" rx="9" ry="5" fill="#FFFFFF" opacity="0.7" transform="rotate(-32 -12 -13)"/>`;
export const poachedEgg = () =>
  shadedShape(
    'M-50 4C-52 -34 -22 -52 6 -46C40 -50 56 -18 50 10C48 42 14 52 -10 46C-36 46 -50 28 -50 4Z',
    '#FFFDF6',
    { shade: 0.14 },
  ) + ball(2, -2, 25, '#FFC23A', 24, { light: 0.5 });
export const eggHalf = () =>
  ball(0, 0, 36, '#FFFDF8', 47, { shade: 0.14 }) + ball(0, 6, 21, '#FFB62B', 21);

/** Slices of meat or fish, by the colours of their outside and inside. */
export function slices(outside, inside, { count = 6, height = 92 } = {}) {
  const width = 19;
  return Array.from({ length: count }, (_, i) => {
    const length = height * (1 - 0.35 * Math.abs((i - (count - 1) / 2) / count) ** 1.3);
    const shape = k =>
      `M${-width * k} ${-length * 0.4 * k}Q${-width * k} ${-length * 0.5 * k} 0 ${-length * 0.5 * k}Q${width * k} ${-length * 0.5 * k} ${width * k} ${-length * 0.36 * k}V${length * 0.36 * k}Q${width * k} ${length * 0.5 * k} 0 ${length * 0.5 * k}Q${-width * k} ${length * 0.5 * k} ${-width * k} ${length * 0.4 * k}Z`;
    return withShadow(
      transform(
        shadedShape(shape(1), outside) +
          transform(shadedShape(shape(0.8), inside, { shade: 0.14 }), { x: 1.5 }),
        { x: (i - (count - 1) / 2) * 25, rotation: 9 },
      ),
      { y: 3, blur: 3, opacity: 0.3 },
    );
  }).join('');
}
export const chicken = () => slices('#C98237', '#FBE3BF');
export const steak = () => slices('#5E3023', '#D9605A');
const fillet = (color, gap, brown) => {
  const shape =
    'M-88 -8C-84 -42 -40 -52 8 -48C56 -46 92 -28 92 0C92 30 50 46 4 46C-44 48 -92 34 -88 -8Z';
  const flakes = [-58, -30, -2, 26, 54]
    .map(
      x =>
        `<path d="M${x} -50C${x + 24} -22 ${x + 24} 20 ${x} 50" fill="none" stroke="${gap}" stroke-width="4.500" opacity="0.75"/>`,
    )
    .join('');
  const crust = withBlur(
    `<path d="M-80 -14C-50 -44 50 -46 84 -6" fill="none" stroke="${brown}" stroke-width="15" opacity="0.5"/>`,
    5,
  );
  return shadedShape(shape, color) + clip(shape, flakes + crust);
};
export const salmon = () => fillet('#FF8A5C', '#FFD0B5', '#D9622B');
export const cod = () => fillet('#FFF4E2', '#E4D3B6', '#D9A35A');
export const porkChop = () => {
  const shape =
    'M-92 6C-96 -38 -44 -66 8 -58C60 -56 92 -26 84 10C78 44 34 60 -6 54C-28 52 -40 36 -58 42C-78 48 -90 30 -92 6Z';
  return (
    shadedShape(shape, '#C9813F') +
    clip(
      shape,
      `<path d="M-96 0C-70 -56 40 -76 88 -10" fill="none" stroke="#F7DDB2" stroke-width="17"/>` +
        transform(grillMarks('#6B3A1B', [-26, 0, 26], 74), { rotation: -32 }),
    )
  );
};
export const curedSalmon = () =>
  shadedShape(
    'M-54 12C-58 -18 -30 -34 -8 -24C8 -42 46 -34 50 -8C62 14 40 34 18 28C0 44 -46 40 -54 12Z',
    '#FF7F52',
  ) +
  line('M-40 8C-30 -14 -8 -16 4 -4M-8 18C4 -4 28 -12 40 2M-28 22C-16 14 -4 16 4 22', '#FFC7A8', 5);
export const shrimp = () =>
  line('M-26 18C-40 -20 10 -48 32 -16C40 -2 34 14 22 22', '#F2683A', 27) +
  line('M-26 16C-38 -20 9 -46 31 -15C38 -2 33 12 23 20', '#FF9C70', 18) +
  [
    [-29, 2, 20],
    [-18, -17, 52],
    [2, -27, 88],
    [22, -21, 130],
    [33, -4, 170],
  ]
    .map(([x, y, rotation]) =>
      line('M-9 0H9', '#FFE0CF', 3.5, `transform="translate(${x} ${y}) rotate(${rotation})"`),
    )
    .join('') +
  shadedShape(
    'M-32 26C-46 30 -52 42 -46 50C-36 48 -30 44 -28 38C-24 46 -16 50 -8 46C-10 34 -18 26 -24 24Z',
    '#F2562F',
  );

export const meatball = r =>
  ball(0, 0, r, '#A4603A') +
  [
    [-0.4, 0.2],
    [0.3, -0.35],
    [0.1, 0.45],
    [0.5, 0.15],
    [-0.15, -0.1],
  ]
    .map(
      ([x, y], i) =>
        `<circle cx="${x * r}" cy="${y * r}" r="${r * (0.08 + (i % 2) * 0.04)}" fill="${darken('#A4603A', 0.4)}" opacity="0.5"/>`,
    )
    .join('');

export function cube(color, size) {
  const r = size * 0.22;
  const square = (k, dx, dy) =>
    `M${-size * k + r + dx} ${-size * k + dy}H${size * k - r + dx}Q${size * k + dx} ${-size * k + dy} ${size * k + dx} ${-size * k + r + dy}V${size * k - r + dy}Q${size * k + dx} ${size * k + dy} ${size * k - r + dx} ${size * k + dy}H${-size * k + r + dx}Q${-size * k + dx} ${size * k + dy} ${-size * k + dx} ${size * k - r + dy}V${-size * k + r + dy}Q${-size * k + dx} ${-size * k + dy} ${-size * k + r + dx} ${-size * k + dy}Z`;
  return (
    shadedShape(square(0.56, 2, 4), darken(color, 0.2)) +
    shadedShape(square(0.5, -1, -2), lighten(color, 0.25), { shade: 0.1 })
  );
}
export const halloumi = () =>
  shadedShape(
    'M-46 -24Q-46 -32 -38 -32H38Q46 -32 46 -24V24Q46 32 38 32H-38Q-46 32 -46 24Z',
    '#FBE9B7',
    {
      shade: 0.2,
    },
  ) + grillMarks('#A5631F', [-18, 0, 18], 30);

export const mushroom = () =>
  shadedShape(
    'M-36 4C-40 -30 -16 -40 0 -40C16 -40 40 -30 36 4C34 14 18 10 12 8C10 20 12 30 14 38C8 46 -8 46 -14 38C-12 30 -10 20 -12 8C-18 10 -34 14 -36 4Z',
    '#C79363',
  ) +
  shadedShape(
    'M-28 0C-30 -24 -12 -32 0 -32C12 -32 30 -24 28 0C24 6 14 2 6 0C5 14 7 26 8 35C4 39 -4 39 -8 35C-7 26 -5 14 -6 0C-14 2 -24 6 -28 0Z',
    '#F6E5CB',
    { shade: 0.08 },
  );

export const bean = color =>
  shadedShape(
    'M-17 2C-18 -10 -8 -13 0 -9C8 -13 18 -10 17 2C15 13 6 12 0 9C-6 12 -15 13 -17 2Z',
    color,
  ) + `<ellipse cx="-6" cy="-4" rx="4" ry="2" fill="#FFFFFF" opacity="0.4"/>`;
export const chickpea = () =>
  ball(0, 0, 14, '#E9BE72', 13) + line('M-2 -9C3 -5 3 0 0 4', '#B88440', 2.5, 'opacity="0.7"');
export const corn = () =>
  shadedShape('M-8 -7Q0 -12 8 -7Q12 4 6 9Q0 12 -6 9Q-12 4 -8 -7Z', '#FFCF33');

export const pepper = (color = '#EE3B33') =>
  line('M-36 12C-24 -22 24 -22 36 12', darken(color, 0.2), 17) +
  line('M-36 11C-24 -22 24 -22 36 11', color, 13) +
  line('M-30 -1C-18 -20 10 -20 22 -9', lighten(color, 0.7), 3, 'opacity="0.8"');
export const greenBean = () =>
  line('M-46 6C-20 -8 20 -8 46 4', '#3B8A3A', 12) + line('M-44 4C-20 -9 20 -9 44 2', '#7CCB57', 5);
export const onion = () =>
  line('M-26 14C-24 -20 24 -20 26 14', '#B45AA8', 8) +
  line('M-26 14C-24 -20 24 -20 26 14', '#F3D9F0', 3.5);

export function floret(color = '#4DAA4A', size) {
  const tufts = [
    [-24, 4, 20],
    [24, 4, 20],
    [0, 20, 21],
    [-14, -18, 20],
    [16, -18, 20],
    [0, -2, 21],
  ];
  const random = seededRandom(`${color}${size}`);
  const dots = Array.from({ length: 26 }, () => {
    const a = random(0, 6.28),
      r = random(4, 34);
    return `<circle cx="${Math.cos(a) * r}" cy="${Math.sin(a) * r}" r="${random(2, 4)}" fill="${lighten(color, 0.45)}" opacity="0.55"/>`;
  });
  return transform(
    shadedShape('M-10 18L-16 52Q0 62 16 52L10 18Z', lighten(color, 0.55)) +
      tufts.map(([x, y, r]) => ball(x, y, r, color, r, { light: 0.25 })).join('') +
      dots.join(''),
    { scale: size },
  );
}

export const almond = () =>
  shadedShape('M0 -26C14 -14 18 8 8 20C4 26 -4 26 -8 20C-18 8 -14 -14 0 -26Z', '#B8713A') +
  `<path d="M0 -18V16M-6 -8C-8 2 -7 10 -4 15M6 -8C8 2 7 10 4 15" fill="none" stroke="#8A4D24" stroke-width="2" opacity="0.55"/>`;
export const cashew = () =>
  line('M-18 10C-18 -18 18 -18 18 10', '#D9AE70', 19) +
  line('M-18 9C-17 -17 17 -17 18 9', '#F6DBA6', 12);
export const walnut = () =>
  ball(0, 0, 27, '#A9713F', 24) +
  `<path d="M0 -22V22M-6 -16C-20 -16 -22 -2 -10 -2C-22 2 -18 16 -6 14M6 -16C20 -16 22 -2 10 -2C22 2 18 16 6 14" fill="none" stroke="#DFB07A" stroke-width="6" stroke-linecap="round"/>`;
export const granola = (seed, count, radius, center) => {
  const items = ['#C98A45', '#E3B066', '#A9692F', '#EBC588'].map(color =>
    shadedShape('M-11 -3C-9 -12 6 -12 11 -5C14 4 6 11 -3 10C-12 9 -13 3 -11 -3Z', color),
  );
  return scatterMixed(items, seed, count, radius, 12, center);
};

export const toast = () => {
  const slice =
    'M-84 -46C-104 -84 -52 -104 0 -98C52 -104 104 -84 84 -46C80 -8 84 40 82 74Q80 88 64 88H-64Q-80 88 -82 74C-84 40 -80 -8 -84 -46Z';
  return (
    shadedShape(slice, '#B9732F') +
    transform(shadedShape(slice, '#F7D9A0', { shade: 0.12 }), { scale: 0.88 })
  );
};
export function riceCake(seed) {
  const r = 78;
  const random = seededRandom(seed);
  const puffs = Array.from({ length: 90 }, () => {
    const a = random(0, 6.28),
      q = r * 0.92 * Math.sqrt(random());
    return ball(
      Math.cos(a) * q,
      Math.sin(a) * q,
      random(6, 10),
      random() < 0.5 ? '#F6E6C4' : '#FFF6E0',
    );
  });
  return ball(0, 0, r, '#E2C48E') + puffs.join('');
}
export const pancake = r =>
  ball(0, 0, r, '#F2CF8B') +
  ball(0, 0, r * 0.91, '#CF8437', r * 0.91, { light: 0.25, shade: 0.12 });
const foldedOmelette = (color, shade, brown, opacity, spots) => {
  const shape =
    'M-140 28C-140 -66 -66 -96 4 -94C82 -94 142 -58 140 26C138 48 108 46 60 50C10 56 -40 52 -84 54C-120 56 -140 50 -140 28Z';
  const fried = spots.map(
    ([x, y, rx, ry]) =>
      `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${brown}" opacity="${opacity}"/>`,
  );
  return shadedShape(shape, color, { shade }) + clip(shape, withBlur(fried.join(''), 7));
};
export const omelette = () =>
  foldedOmelette('#FFD24A', 0.18, '#D98A26', 0.5, [
    [-70, -30, 34, 14],
    [20, -58, 44, 14],
    [80, -10, 32, 12],
    [-10, 6, 40, 10],
  ]);
export const whiteOmelette = () =>
  foldedOmelette('#FFF9E8', 0.16, '#E8B45A', 0.42, [
    [-70, -30, 34, 12],
    [30, -50, 44, 12],
    [76, 0, 32, 10],
  ]);

export const vegetableStick = (color, inside = lighten(color, 0.4)) =>
  shadedShape('M-11 -56Q-11 -64 0 -64Q11 -64 11 -56V56Q11 64 0 64Q-11 64 -11 56Z', color) +
  line('M-3 -54V54', inside, 6, 'opacity="0.7"');
export const jerky = () =>
  shadedShape(
    'M-18 -76C-6 -84 10 -80 18 -70C14 -40 22 -12 16 18C20 44 16 66 12 78C0 84 -14 80 -18 70C-12 40 -22 10 -16 -20C-20 -44 -20 -62 -18 -76Z',
    '#8A3A26',
    { light: 0.2 },
  ) + line('M-6 -62C-2 -30 -8 0 -2 30M6 -40C4 -10 10 20 4 56', '#C46A48', 4, 'opacity="0.7"');
export const chocolate = () => {
  const tile = (k, color, light) =>
    shadedShape(
      `M${-k + 8} ${-k}H${k - 8}Q${k} ${-k} ${k} ${-k + 8}V${k - 8}Q${k} ${k} ${k - 8} ${k}H${-k + 8}Q${-k} ${k} ${-k} ${k - 8}V${-k + 8}Q${-k} ${-k} ${-k + 8} ${-k}Z`,
      color,
      { light, shade: 0.3 },
    );
  return tile(42, '#5B2F1E', 0.12) + tile(31, '#7A452E', 0.16) + tile(26, '#663521', 0.05);
};
export const pod = () =>
  shadedShape(
    'M-66 4C-58 -16 -44 -20 -32 -15C-20 -24 -8 -22 0 -17C10 -24 22 -22 32 -15C46 -20 58 -12 70 -2C58 16 46 20 32 16C20 24 8 22 0 18C-10 24 -22 22 -32 16C-46 20 -58 16 -66 4Z',
    '#6DBE48',
  ) + [-32, 0, 32].map(x => ball(x, 0, 12, '#93DB66', 11)).join('');
export const cream = r =>
  [1, 0.78, 0.56, 0.34]
    .map((k, i) => transform(creamLayer(r * k), { y: -i * 5, rotation: i * 22 }))
    .join('') + ball(0, -24, r * 0.2, '#FFFDF8');
const creamLayer = r =>
  ball(0, 0, r * 0.8, '#FFF8EA') +
  Array.from({ length: 8 }, (_, i) =>
    ball(
      Math.cos((i * Math.PI) / 4) * r * 0.7,
      Math.sin((i * Math.PI) / 4) * r * 0.7,
      r * 0.32,
      '#FFFBF2',
      r * 0.32,
      { shade: 0.18 },
    ),
  ).join('');
export const skewer = () =>
  line('M-132 0H138', '#C98F4E', 6) +
  [-84, -28, 28, 84]
    .map(
      (x, i) =>
        (i % 2 ? transform(cherryTomato(29), { x }) : transform(ball(0, 0, 29, '#FFFDF6'), { x })) +
        (i < 3 ? transform(leaf('#3F9A3C'), { x: x + 28, scale: 0.62, rotation: 14 }) : ''),
    )
    .join('');
export const cucumberBoat = () =>
  shadedShape('M-104 0C-96 -34 96 -34 104 0C96 34 -96 34 -104 0Z', '#3F9248') +
  shadedShape('M-94 0C-86 -25 86 -25 94 0C86 25 -86 25 -94 0Z', '#DDF1B8', { shade: 0.08 });
export const shaving = () =>
  shadedShape('M-24 -8C-8 -14 12 -12 26 -4C18 4 -6 12 -22 8C-28 4 -28 -4 -24 -8Z', '#FFF0BF', {
    shade: 0.12,
  });
