/** Layers of the animations in `app/ui/animations`. */

import {
  WHITE,
  ball,
  clip,
  glow,
  gradientBackground,
  line,
  linear,
  lighten,
  transform,
  roundedPath,
  darken,
  withShadow,
  shadedShape,
} from './svg.mjs';
import {
  addImage,
  viewfinderCorners,
  mascotWithShadow,
  dish,
  phone,
  sparkle,
  emojiWithShadow,
} from './sharedShapes.mjs';
import { yogi } from './yogaFigure.mjs';

const addLayer = (name, ...content) => addImage(`layers/${name}.webp`, ...content);

addLayer('duck', [200, 200], 480, mascotWithShadow('zavevi', 100, 194, 186));
addLayer(
  'duckHappy',
  [200, 200],
  480,
  mascotWithShadow('zavevi', 100, 194, 186, { flap: 0.7, blink: 1 }),
);
addLayer('sparkle', [24, 24], 72, sparkle(12, 12, 11));
for (const [name, what] of Object.entries({
  pizza: 'pizza',
  doughnut: 'doughnut',
  iceCream: 'soft-ice-cream',
  calendar: 'spiral-calendar',
})) {
  addLayer(name, [96, 96], 264, emojiWithShadow(what, 48, 46, 82));
}

// Phone scanning a dish

addLayer(
  'introPhone',
  [393, 437],
  900,
  glow(196, 214, 194, '#FFE7AE', 0.95),
  phone(226, 206, 372, dish('mn_salmon_broccoli', 0, -40, 150), 5),
);
addLayer('brackets', [160, 160], 480, transform(viewfinderCorners(74), { x: 80, y: 80 }));
addLayer(
  'scanLine',
  [150, 44],
  300,
  (() => {
    const { url, def } = linear([
      [0, '#FFB93C', 0],
      [1, '#FFB93C', 0.65],
    ]);
    return `${def}<path d="M6 0H144V40H6Z" fill="${url}"/><rect x="2" y="38" width="146" height="5" rx="2.500" fill="#FF9900"/>`;
  })(),
);

// Two weight charts

const CHART = [393, 309];
addLayer(
  'chart',
  CHART,
  900,
  withShadow(`<rect x="24" y="26" width="345" height="252" rx="28" fill="${WHITE}"/>`, {
    y: 8,
    blur: 12,
    opacity: 0.12,
  }),
  ...[92, 146, 200].map(
    y =>
      `<path d="M48 ${y}H345" stroke="#E9EAEE" stroke-width="2" stroke-dasharray="2 7" stroke-linecap="round"/>`,
  ),
  line('M48 250H345', '#DCDEE5', 3),
);
const REGAINED_WEIGHT_PATH =
  'M54 78C92 84 104 164 138 166S176 104 204 106S238 150 262 146S306 70 338 62';
const STABLE_WEIGHT_PATH = 'M54 78C104 88 122 196 190 202S286 208 338 208';
addLayer(
  'regainedWeightLine',
  CHART,
  900,
  line(REGAINED_WEIGHT_PATH, '#C7CAD6', 9),
  ball(54, 78, 10, '#9AA0B4'),
);
addLayer(
  'stableWeightLine',
  CHART,
  900,
  (() => {
    const areaGradient = linear([
      [0, '#59B74F', 0.34],
      [1, '#59B74F', 0],
    ]);
    const lineGradient = linear(
      [
        [0, '#FFB93C'],
        [0.4, '#8BCB4E'],
        [1, '#38A860'],
      ],
      { x2: 1, y2: 0 },
    );
    return `${areaGradient.def}${lineGradient.def}<path d="${STABLE_WEIGHT_PATH}V250H54Z" fill="${areaGradient.url}"/>${withShadow(line(STABLE_WEIGHT_PATH, lineGradient.url, 11), { y: 3, blur: 4 })}${ball(54, 78, 10, '#FFB93C')}`;
  })(),
);

// Bar charts: with and without the app, weekdays and weekend

function column(name, [width, height], color, fadeStart) {
  const r = width * 0.3;
  const shading = linear(
    [
      [0, lighten(color, 0.35)],
      [0.45, color],
      [1, darken(color, 0.07)],
    ],
    { x2: 1, y2: 0 },
  );
  const fadeOut = linear([
    [0, WHITE, 1],
    [fadeStart, WHITE, 1],
    [1, WHITE, 0],
  ]);
  const mask = `${name}fade`;
  addLayer(
    name,
    [width, height],
    width * 3,
    `${shading.def}${fadeOut.def}<mask id="${mask}"><rect width="${width}" height="${height}" fill="${fadeOut.url}"/></mask><path mask="url(#${mask})" d="M0 ${height}V${r}Q0 0 ${r} 0H${width - r}Q${width} 0 ${width} ${r}V${height}Z" fill="${shading.url}"/>`,
  );
}
column('unguidedColumn', [104, 150], '#C9CDDA', 0.45);
column('guidedColumn', [104, 230], '#6CC25A', 0.6);
column('weekdayColumn', [38, 130], '#BFE3B4', 0.6);
column('weekendColumn', [38, 190], '#FFBE45', 0.7);
addLayer('person', [120, 120], 330, emojiWithShadow('person-standing', 60, 60, 112));

// Branch with growing leaves

addLayer('stem', [31, 80], 124, line('M30 78C18 69 12 57 12 45C12 32 16 21 24 13', '#EAB04A', 1.8));
const leaf = (name, d, color) =>
  addLayer(
    name,
    [18, 20],
    72,
    transform(shadedShape(d, color, { shade: 0.12 }), { x: 9, y: 18, scale: 0.95 }),
  );
leaf('outerLeaf', 'M0 0C-6 -3 -7.500 -9 -5 -14C0 -11 2 -5 0 0Z', '#FFB413');
leaf('innerLeaf', 'M0 0C-1 -6 2 -11 8 -12.500C9 -7 5.500 -1.500 0 0Z', '#FFCB45');

// Days with check marks

addLayer(
  'day',
  [48, 48],
  144,
  withShadow(ball(24, 23, 19, WHITE), { y: 3, blur: 3, opacity: 0.18 }),
);
addLayer(
  'dayDone',
  [48, 48],
  144,
  withShadow(ball(24, 23, 19, '#59B74F'), { y: 3, blur: 3, opacity: 0.18 }),
  line('M17 24L22 29L32 18', WHITE, 4.4),
);

// Scales with a moving hand; the weight itself is rendered below the dial

const LILAC = '#E4DFF8';
addLayer(
  'scales',
  [300, 300],
  750,
  withShadow(
    shadedShape('M78 122H222Q238 122 243 138L276 300H24L57 138Q62 122 78 122Z', LILAC, {
      shade: 0.1,
    }),
    { y: 4, blur: 8, opacity: 0.18 },
  ),
  withShadow(
    shadedShape('M62 100H238Q250 100 250 111T238 122H62Q50 122 50 111T62 100Z', '#8F7BEA'),
    {
      y: 3,
      blur: 4,
      opacity: 0.25,
    },
  ),
  withShadow(ball(150, 178, 50, '#8F7BEA'), { y: 4, blur: 5, opacity: 0.25 }),
  ball(150, 178, 43, '#FFFDF8', 43, { shade: 0.06 }),
  ...Array.from({ length: 9 }, (_, i) =>
    line(
      `M150 ${i % 4 ? 143 : 141}V149`,
      i === 4 ? '#59B74F' : '#8A82A6',
      i % 4 ? 2.5 : 4,
      `transform="rotate(${(i - 4) * 24} 150 178)"`,
    ),
  ),
);
addLayer(
  'needle',
  [100, 100],
  300,
  withShadow(
    `<path d="M47 54L50 18L53 54Z" fill="#FF7A3C" stroke="#FF7A3C" stroke-width="3" stroke-linejoin="round"/>`,
    {
      y: 1.5,
      blur: 1.5,
      opacity: 0.3,
    },
  ),
  ball(50, 50, 7.5, '#FF7A3C'),
);

// Phone turned to landscape for yoga

addLayer(
  'turnedPhone',
  [190, 310],
  570,
  phone(
    95,
    150,
    260,
    '<rect x="-61" y="-125.500" width="122" height="251" rx="17" fill="#1D1926"/>',
  ),
);
addLayer(
  'yogaVideo',
  [192, 108],
  576,
  clip(
    roundedPath(192, 108, 10),
    gradientBackground(['#FFE0EA', '#F8AFC6'], [192, 108], { x2: 1, y2: 0 }) +
      glow(96, 54, 60, WHITE, 0.85) +
      transform(yogi('warrior', { colorVariant: 1, mat: '#EB7FA3' }), {
        x: 42,
        y: -4,
        scale: 0.36,
      }),
  ),
);
