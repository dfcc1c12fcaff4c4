/** Images for onboarding, weight, fasting, stories and yoga. */

import { emoji } from './emoji.mjs';
import { lettering } from './lettering.mjs';
import {
  WHITE,
  ball,
  withBlur,
  clip,
  ellipsePath,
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
  HEART,
  addImage,
  badge,
  bar,
  viewfinderCorners,
  card,
  mascotWithShadow,
  dish,
  gradientHeart,
  heartTile,
  phone,
  sparkle,
  emojiOnGround,
  star,
  emojiWithShadow,
} from './sharedShapes.mjs';
import { COURSES, POSES, yogi } from './yogaFigure.mjs';

/**
 * Width and height of the drawing area in drawing units, not pixels; the output width is passed
 * separately. Positions in the addPage calls refer to this area, so 195, 195 is the centre.
 */
const SQUARE = [390, 390];

/** Square full-width images have a transparent background with a soft light. */
const addPage = (name, light, ...content) =>
  addImage(`onboarding/${name}.webp`, SQUARE, 720, glow(195, 195, 194, light, 0.95), ...content);

// Onboarding

addImage(
  'onboarding/intro.webp',
  [393, 386],
  900,
  glow(196, 190, 192, '#FFE7AE', 0.95),
  phone(
    222,
    186,
    330,
    dish('mn_salmon_broccoli', 0, -30, 146) +
      viewfinderCorners(62) +
      bar(-50, 72, 100, '#59B74F', 12) +
      bar(-50, 94, 70, '#FFB800', 12) +
      bar(-50, 116, 84, '#ED5740', 12),
    5,
  ),
  mascotWithShadow('zavevi', 98, 376, 196, { headTurn: 0.3, flap: 0.25 }),
  emojiWithShadow('avocado', 344, 92, 56, 12),
  emojiWithShadow('strawberry', 64, 96, 46, -14),
  emojiWithShadow('broccoli', 346, 282, 52, 8),
  sparkle(112, 54, 11),
  sparkle(332, 176, 8),
  sparkle(36, 152, 7),
);
// Later arguments are painted over earlier ones, so the mascots go from back to front: the pair at
// y 282, the pair at 312, then the largest one at 344.
addPage(
  'weAreHere',
  '#FFE9B5',
  mascotWithShadow('cappy', 84, 282, 150),
  mascotWithShadow('kurwin', 306, 282, 150),
  mascotWithShadow('bamboo', 142, 312, 158),
  mascotWithShadow('whisky', 252, 312, 158),
  mascotWithShadow('zavevi', 196, 344, 182, { flap: 0.6, blink: 1 }),
  emojiWithShadow('red-heart', 196, 74, 58),
  sparkle(128, 92, 11),
  sparkle(266, 96, 9),
  sparkle(78, 112, 7),
);
addPage(
  'empathy',
  '#FFD9DD',
  mascotWithShadow('zavevi', 195, 336, 244, { flap: 0.2, blink: 1 }),
  transform(withShadow(shadedShape(HEART, '#FF5777'), { y: 4, blur: 5 }), {
    x: 138,
    y: 204,
    scale: 0.8,
  }),
  emojiWithShadow('two-hearts', 316, 112, 62, 10),
  emojiWithShadow('red-heart', 78, 128, 40, -14),
  sparkle(104, 74, 9),
);
addPage(
  'ultimateChoice',
  '#DDEBFF',
  dish('mn_burrito_bowl', 195, 190, 158),
  dish('bf_oatmeal_berries', 76, 92, 104),
  dish('mn_steak_veg', 314, 88, 104),
  dish('mn_tuna_salad', 68, 284, 108),
  dish('bf_protein_pancakes', 322, 290, 106),
  dish('sn_hummus_veg', 195, 46, 78),
  dish('mn_lentil_soup', 195, 344, 80),
  sparkle(126, 150, 8),
  sparkle(272, 236, 8),
);
// The call comes before clockFace in the file and works because function declarations are hoisted.
// A const arrow function in its place would throw here.
addPage(
  'clock',
  '#E6E0FF',
  clockFace(195, 200, 122),
  emojiWithShadow('bread', 195, 58, 58),
  emojiWithShadow('green-salad', 334, 208, 64),
  emojiWithShadow('steaming-bowl', 186, 342, 64),
  emojiWithShadow('red-apple', 58, 200, 52),
  sparkle(300, 92, 9),
  sparkle(92, 308, 8),
);
/**
 * Draws the clock around the origin and moves it to x, y only at the end, so the marks and hands
 * can rotate about 0, 0. Apart from stroke widths and the centre pin, lengths are fractions of r.
 */
function clockFace(x, y, r) {
  // Twelve marks, 30 degrees apart, drawn pointing up and then rotated. When i is divisible by 3
  // the mark is longer and thicker: with r = 122 it runs from 95.2 to 78.1 units from the centre,
  // the others from 95.2 to 86.6.
  const marks = Array.from({ length: 12 }, (_, i) =>
    line(
      `M0 ${-r * 0.78}V${-r * (i % 3 ? 0.71 : 0.64)}`,
      '#5B4A7A',
      i % 3 ? 4 : 7,
      `transform="rotate(${i * 30})"`,
    ),
  ).join('');
  // Zero degrees points up and positive angles turn clockwise, since y grows downwards in SVG. The
  // short hand at -62 therefore points close to 10 and the long one at 32 just past 1.
  const hand = (rotation, length, width, color) =>
    line(`M0 0V${-length}`, color, width, `transform="rotate(${rotation})"`);
  return transform(
    withShadow(ball(0, 0, r, '#8F7BEA'), { y: 10, blur: 12 }) +
      ball(0, 0, r * 0.87, '#FFFDF8', r * 0.87, { shade: 0.08 }) +
      marks +
      hand(-62, r * 0.42, 11, '#5B4A7A') +
      hand(32, r * 0.6, 8, '#FF8A3C') +
      ball(0, 0, 11, '#FF8A3C'),
    { x, y },
  );
}
// The first number of a row is the vertical position inside the phone. Cards are 46 high and 62
// apart, which leaves 16 between them; the next two numbers are the lengths of the title and text
// bars.
addPage(
  'notifications',
  '#FFE7AE',
  phone(
    196,
    196,
    296,
    [
      [-62, 70, 48, '#FFB800'],
      [0, 60, 70, '#59B74F'],
      [62, 74, 40, '#4C85FF'],
    ]
      .map(([y, title, text, color]) => {
        const lines = bar(-30, -10, title, '#C9CCD6') + bar(-30, 6, text, '#E3E5EB');
        return card(0, y, 118, 46, lines + ball(-44, 0, 8, color));
      })
      .join(''),
  ),
  emojiWithShadow('bell', 302, 92, 92, 14),
  mascotWithShadow('zavevi', 88, 348, 132, { headTurn: 0.35 }),
  emojiWithShadow('rocket', 322, 286, 70),
  sparkle(84, 118, 10),
  sparkle(110, 84, 7),
);
addPage(
  'miniIntro',
  '#DFF5DC',
  mascotWithShadow('zavevi', 195, 340, 232, { flap: 0.85, hop: 14, blink: 1 }),
  emojiWithShadow('party-popper', 66, 254, 82, 0, true),
  emojiWithShadow('party-popper', 326, 254, 82),
  ...confetti(24),
  star(195, 60, 24),
);
/**
 * Scatters the pieces by arithmetic on the index instead of random numbers, so a rebuild gives the
 * same picture. The result is an array, which the caller spreads into the image content.
 */
function confetti(count) {
  const colors = ['#FF6C4A', '#FFC93C', '#59B74F', '#4C85FF', '#E66F9E'];
  return Array.from({ length: count }, (_, i) => {
    // Steps of 137.5 degrees, the golden angle, keep successive pieces from lining up in rays.
    const a = (i * 137.5 * Math.PI) / 180;
    // Radii run from 90 to at most 177. Because 47 and 88 share no factor, radii repeat only after
    // 88 pieces; piece 2, for example, gets 90 + 94 % 88 = 96.
    const r = 90 + ((i * 47) % 88);
    // The absolute value folds the lower half of the circle upwards, so no piece falls below y
    // 150. With a radius of at most 177, x stays between about 9 and 381 and y above 8, inside the
    // 390 square.
    return transform(
      `<rect x="-4" y="-7" width="8" height="14" rx="2.500" fill="${colors[i % 5]}"/>`,
      {
        x: 195 + Math.cos(a) * r * 1.05,
        y: 150 - Math.abs(Math.sin(a)) * r * 0.8,
        rotation: i * 53,
      },
    );
  });
}
addPage(
  'addCalories',
  '#FFE0CC',
  emojiWithShadow('running-shoe', 150, 222, 214, -8),
  emojiWithShadow('fire', 286, 124, 118, 8),
  card(106, 96, 108, 50, bar(-34, -13, 48, '#FFB800', 10) + bar(-34, 5, 68, '#E3E5EB', 8), -6),
  emojiWithShadow('banana', 306, 290, 64, -10),
  sparkle(212, 84, 10),
  sparkle(66, 290, 8),
);
/**
 * Shared scene of the two health sync pages, which differ only in tile and light. The tile is a
 * finished drawing that is moved and scaled here. The green line is a curve plus two short strokes
 * that meet at its end, 288, 282, to form the arrowhead.
 */
const createSyncContent = tile => [
  phone(
    120,
    200,
    262,
    ball(0, -34, 32, '#FFC93C') + bar(-38, 30, 76, '#E3E5EB', 10) + bar(-38, 52, 54, '#E3E5EB', 10),
    -5,
  ),
  transform(tile, { x: 214, y: 112, scale: 0.96 }),
  line('M196 292Q244 322 288 282M288 282L284 302M288 282L268 284', '#59B74F', 9),
  mascotWithShadow('zavevi', 320, 362, 104, { headTurn: -0.35 }),
  emojiWithShadow('running-shoe', 62, 330, 62),
  sparkle(220, 76, 9),
];
addPage(
  'appleHealthSync',
  '#FFE0E6',
  ...createSyncContent(heartTile(shadedShape(HEART, '#FF4D77'))),
);
addPage('healthConnectSync', '#DDF1EE', ...createSyncContent(heartTile(gradientHeart())));
addPage(
  'retention',
  '#DFF5DC',
  gauge(195, 196, 132),
  mascotWithShadow('zavevi', 318, 366, 128, { headTurn: -0.3, flap: 0.4 }),
  emojiWithShadow('spiral-calendar', 66, 312, 82, -8),
  sparkle(330, 66, 11),
  sparkle(62, 92, 8),
);
/**
 * Draws a ring that is 80% full with the figure in the middle. The share appears twice, as 0.8 in
 * the dash length and as the text '80%', and both must change together.
 */
function gauge(x, y, r) {
  // The ring and the text refer to the gradient through url, so def has to be part of the returned
  // markup or neither would get its colour.
  const { url, def } = linear(['#8BDB6A', '#2FA66B'], { x2: 1 });
  // Circumference of the ring, used to turn a share into a dash length: with r = 132 it is about
  // 829, so 80% is a dash of about 664. The gap is a full circumference, so a second dash never
  // starts.
  const length = 2 * Math.PI * r;
  const ring = (color, weight, more = '') =>
    `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${color}" stroke-width="${weight}" ${more}/>`;
  // The white ring is 34 wide and the tracks on it 24, which leaves a white rim of 5 on both
  // sides. SVG circles start at 3 o'clock, hence the rotation by -90 to begin at the top.
  return [
    def,
    withShadow(ring(WHITE, 34), { y: 6, blur: 8, opacity: 0.16 }),
    ring('#E6F3E2', 24),
    ring(
      url,
      24,
      `stroke-linecap="round" stroke-dasharray="${length * 0.8} ${length}" transform="rotate(-90 ${x} ${y})"`,
    ),
    `<path d="${lettering('80%', x, y, 84)}" fill="${url}"/>`,
  ].join('');
}
// Index 0 is left out of the star row to make room for the mascot at x 195. The stars land at x
// 47, 121, 269 and 343; the inner two sit 22 higher and are larger, and the tilt grows outwards.
addImage(
  'onboarding/review.webp',
  [390, 200],
  780,
  glow(195, 100, 99, '#FFE7AE'),
  mascotWithShadow('zavevi', 195, 194, 150, { flap: 0.5, blink: 1 }),
  ...[-2, -1, 1, 2].map(i =>
    star(195 + i * 74, 128 - (Math.abs(i) === 1 ? 22 : 0), Math.abs(i) === 1 ? 30 : 24, i * 9),
  ),
  emojiWithShadow('red-heart', 76, 52, 34, -12),
  emojiWithShadow('red-heart', 316, 54, 34, 12),
);
// The index picks both the file number and the gradient, so another name also needs another colour
// pair; without one, gradientBackground would receive undefined.
['woman-curly-hair', 'man-beard', 'woman-red-hair'].forEach((name, i) =>
  addImage(
    `onboarding/author${i + 1}.webp`,
    [64, 64],
    96,
    gradientBackground(
      [
        ['#FFE3BC', '#FFC98F'],
        ['#CFE3FF', '#A9C9FF'],
        ['#DFF5DC', '#B2E2B0'],
      ][i],
      [64, 64],
    ),
    emojiWithShadow(name, 32, 36, 50),
  ),
);
// The circles are 48 apart but about 59 wide after scaling, so each later portrait overlaps the
// one before. The clip circle is centred on the origin, so the background rectangle is shifted by
// -30 to lie under it. The replace relies on '<rect' in the markup of gradientBackground and
// changes only its first occurrence.
addImage(
  'onboarding/experts.webp',
  [240, 72],
  480,
  ...[
    'woman-health-worker',
    'man-health-worker-medium',
    'woman-scientist-medium-light',
    'man-health-worker',
  ].map((name, i) =>
    transform(
      withShadow(`<circle r="33" fill="${WHITE}"/>`, { y: 2, blur: 3, opacity: 0.2 }) +
        clip(
          ellipsePath(0, 0, 30),
          gradientBackground(
            [
              ['#FFE3BC', '#CFE3FF', '#DFF5DC', '#E6E0FF'][i],
              ['#FFC98F', '#A9C9FF', '#B2E2B0', '#C3B8F5'][i],
            ],
            [60, 60],
          ).replace('<rect', '<rect x="-30" y="-30"') + emojiWithShadow(name, 0, 5, 54),
        ),
      { x: 48 + i * 48, y: 34, scale: 0.9 },
    ),
  ),
);

// The two bars at the same position form a progress bar: the grey track of 84 comes first and the
// yellow part of 62 covers about three quarters of it.
addImage(
  'home/updateRequest.webp',
  [390, 325],
  1170,
  glow(195, 163, 162, '#DFF5DC', 0.95),
  phone(
    204,
    150,
    262,
    transform(badge('#59B74F', 'M48 66V27M33 41L48 26L63 41'), { x: -53, y: -88, scale: 1.1 }) +
      bar(-42, 42, 84, '#E3E5EB', 12) +
      bar(-42, 42, 62, '#FFB800', 12) +
      bar(-28, 68, 56, '#E3E5EB', 8),
    4,
  ),
  mascotWithShadow('zavevi', 94, 318, 150, { headTurn: 0.3, flap: 0.6 }),
  emojiWithShadow('rocket', 322, 96, 92),
  emojiWithShadow('wrapped-gift', 316, 258, 78, 8),
  sparkle(88, 92, 11),
  sparkle(118, 58, 7),
  sparkle(352, 186, 8),
);

/** Carbs, protein and fat by diet. */
const MACRO_PERCENTAGES = {
  balanced: [45, 30, 25],
  keto: [5, 15, 80],
  highProtein: [30, 50, 20],
  lowFat: [56, 24, 20],
  lowCarb: [15, 30, 55],
};
/**
 * Matched by index with the percentages, so the order has to stay carbs, protein, fat.
 */
const MACRO_COLORS = ['#FFB800', '#ED5740', '#59B74F'];
// Draws one ring chart per diet, with the key as the file name. The three percentages have to add
// up to 100: less would leave part of the ring grey, more would make the arcs overlap.
for (const [diet, percentages] of Object.entries(MACRO_PERCENTAGES)) {
  const r = 112;
  // Degrees cut from both ends of an arc, so neighbours are 15 degrees apart. Half of the 27 wide
  // stroke covers about 6.9 degrees at this radius, so even rounded ends would not touch.
  const gap = 7.5;
  // The arc of the carbs is centred at the bottom.
  let from = 90 + (percentages[0] / 100) * -180;
  // The callback moves from along the ring, so the arcs depend on being handled in order. For
  // balanced, carbs start at 90 - 81 = 9 degrees and sweep 162, so protein starts at 171.
  const arcs = percentages.map((percentage, i) => {
    const sweep = (percentage / 100) * 360;
    // The lower bound of 0.1 degrees keeps the end after the start when a share is too small for
    // both gaps, below about 4.2%. The smallest share, 5% carbs in keto, sweeps 18 degrees and
    // keeps an arc of 3, from 88.5 to 91.5.
    const [a, b] = [from + gap, Math.max(from + gap + 0.1, from + sweep - gap)].map(
      angle => (angle * Math.PI) / 180,
    );
    // Must follow the calculation of a and b, which need the start of this share, and advances by
    // the whole sweep without the gaps.
    from += sweep;
    const point = angle =>
      `${(140.5 + Math.cos(angle) * r).toFixed(2)} ${(140.5 + Math.sin(angle) * r).toFixed(2)}`;
    // The large-arc flag has to be 1 above half a circle, otherwise SVG would draw the shorter way
    // round. The trimmed arc counts: 50% protein spans 165 degrees and gets 0, 55% fat spans 183
    // and gets 1.
    const arc = `M${point(a)}A${r} ${r} 0 ${b - a > Math.PI ? 1 : 0} 1 ${point(b)}`;
    return (
      line(arc, darken(MACRO_COLORS[i], 0.08), 27) +
      line(arc, MACRO_COLORS[i], 24, 'transform="translate(-0.700 -1)"') +
      line(arc, lighten(MACRO_COLORS[i], 0.6), 5, 'opacity="0.45" transform="translate(-2 -4)"')
    );
  });
  // The grey ring shows through the gaps. The arcs are joined before the shadow is added, so they
  // cast one shared shadow and none onto each other.
  addImage(
    `onboarding/charts/${diet}.webp`,
    [281, 281],
    562,
    `<circle cx="140.500" cy="140.500" r="${r}" fill="none" stroke="#ECEDF0" stroke-width="27"/>`,
    withShadow(arcs.join(''), { y: 3, blur: 4, opacity: 0.2 }),
  );
}
for (const [name, emojiName] of Object.entries({
  planFood: 'green-salad',
  planFire: 'fire',
  planBalance: 'balance-scale',
})) {
  addImage(`onboarding/${name}.webp`, [112, 112], 168, emojiWithShadow(emojiName, 56, 54, 92));
}
addImage(
  'onboarding/bmr.webp',
  [390, 275],
  780,
  glow(195, 137, 137, '#E6E0FF'),
  emojiWithShadow('person-in-bed', 196, 156, 196),
  emojiWithShadow('crescent-moon', 316, 62, 58, -10),
  emojiWithShadow('fire', 82, 92, 60, -8),
  sparkle(258, 46, 8),
  sparkle(120, 50, 7),
);
addImage(
  'onboarding/amr.webp',
  [390, 275],
  780,
  glow(195, 137, 137, '#FFE0CC'),
  emojiOnGround('woman-running', 152, 142, 176),
  emojiOnGround('man-lifting-weights', 286, 156, 128),
  emojiWithShadow('fire', 66, 74, 62, -8),
  emojiWithShadow('sun', 338, 52, 56),
  sparkle(232, 52, 8),
);

/**
 * The order within a list is lose, maintain, gain; the loop below unpacks it by position.
 */
const PEOPLE = {
  female: ['woman-walking', 'woman-in-lotus-position', 'woman-lifting-weights'],
  male: ['man-running', 'man-in-lotus-position', 'man-lifting-weights'],
};
for (const [sex, [lose, maintain, gain]] of Object.entries(PEOPLE)) {
  // Uses sex from the surrounding loop for the file suffix. Anything other than 'female' becomes
  // Male, so a third key in PEOPLE would write to the same paths as male.
  const addGoal = (name, person, tint, extra) =>
    addImage(
      `onboarding/goals/${name}${sex === 'female' ? 'Female' : 'Male'}.webp`,
      [124, 104],
      372,
      glow(68, 52, 51, tint),
      emojiOnGround(person, 72, 52, 88),
      extra,
    );
  addGoal('lose', lose, '#FFE0CC', emojiWithShadow('green-apple', 24, 82, 26));
  addGoal('maintain', maintain, '#DFF5DC', emojiWithShadow('balance-scale', 22, 80, 30));
  addGoal('gain', gain, '#DDEBFF', emojiWithShadow('egg', 20, 84, 24));
}
/**
 * The background starts fully transparent at the top and reaches 90% opacity at 30% of the
 * gradient, so the upper edge blends into whatever lies behind the image.
 */
const createFullPortrait = (person, [from, to], decoration) => [
  gradientBackground(
    [
      [0, from, 0],
      [0.3, from, 0.9],
      [1, to],
    ],
    [170, 380],
  ),
  glow(85, 220, 84, WHITE, 0.8),
  emojiOnGround(person, 85, 238, 182),
  decoration,
];
addImage(
  'onboarding/female.webp',
  [170, 380],
  510,
  ...createFullPortrait(
    'woman',
    ['#FFF0E2', '#FFC9B8'],
    emojiWithShadow('strawberry', 136, 334, 34, 12),
  ),
);
addImage(
  'onboarding/male.webp',
  [170, 380],
  510,
  ...createFullPortrait(
    'man',
    ['#EAF2FF', '#B7D1FB'],
    emojiWithShadow('blueberries', 136, 334, 34, 8),
  ),
);

addImage(
  'onboarding/pledge/yellowCard.webp',
  [297, 400],
  594,
  shadedShape(roundedPath(297, 400, 28), '#FFCB3D', { shade: 0.08 }),
);
addImage(
  'onboarding/pledge/stamp.webp',
  [128, 128],
  384,
  ...(() => {
    const ink = '#E5473A';
    // The 28 circles sit on the edge of the disc, and dividing by 14, half their number, spreads
    // them over one full turn; change both together. They reach 61.5 from the centre, within the
    // 64 available.
    const teeth = Array.from(
      { length: 28 },
      (_, i) =>
        `<circle cx="${64 + Math.cos((i * Math.PI) / 14) * 55}" cy="${64 + Math.sin((i * Math.PI) / 14) * 55}" r="6.500" fill="${ink}"/>`,
    );
    return [
      ...teeth,
      `<circle cx="64" cy="64" r="55" fill="${ink}"/><circle cx="64" cy="64" r="47" fill="none" stroke="${WHITE}" stroke-width="3"/>` +
        line('M42 66L57 81L88 48', WHITE, 11),
    ];
  })(),
);

// Weight

const createPortrait = (person, tint) => [
  gradientBackground(tint, [189, 189]),
  glow(80, 66, 90, WHITE, 0.6),
  emojiWithShadow(person, 94, 108, 148),
];
addImage('weight/female.webp', [189, 189], 378, ...createPortrait('woman', ['#FFE9DC', '#FFC9B8']));
addImage('weight/male.webp', [189, 189], 378, ...createPortrait('man', ['#E3EEFF', '#B7D1FB']));
addImage(
  'weight/neutral.webp',
  [189, 189],
  378,
  ...createPortrait('person', ['#F1EDFB', '#D3C9F2']),
);
/**
 * Builds the picture of a person in front of a mirror-like frame, which runs past the bottom of
 * the 160 box and is cut off there. Blur affects the person alone, while dim is the opacity of a
 * dark sheet over the whole scene. Zero switches either off.
 */
const createPhotoContent = (person, size, x, y, dim = 0, blur = 0) => [
  gradientBackground(['#E9E2D8', '#CDBFAE'], [160, 160]),
  `<rect x="24" y="10" width="112" height="170" rx="14" fill="#F7FAFF" stroke="#B08A64" stroke-width="5"/>`,
  blur ? withBlur(emojiWithShadow(person, x, y, size), blur) : emojiWithShadow(person, x, y, size),
  dim ? `<rect width="160" height="160" fill="#1E1830" opacity="${dim}"/>` : '',
];
/**
 * Joins the parts because clip takes one string, and cuts off what extends beyond the rounded
 * square. The bad2 example depends on this.
 */
const addPhotoExample = (name, ...content) =>
  addImage(
    `weight/examples/${name}.webp`,
    [160, 160],
    320,
    clip(roundedPath(160, 160, 20), content.join('')),
  );
addPhotoExample('good1', ...createPhotoContent('woman-standing', 132, 80, 84));
addPhotoExample('good2', ...createPhotoContent('man-standing', 132, 80, 84));
addPhotoExample('good3', ...createPhotoContent('person-standing', 132, 80, 84));
addPhotoExample('bad1', ...createPhotoContent('woman-standing', 132, 80, 84, 0.62));
// The figure is enlarged to 230 and centred near the lower right corner, so much of it is cut off
// by the clip.
addPhotoExample('bad2', ...createPhotoContent('man-standing', 230, 142, 170));
// The 0 for dim has to be given in order to reach the blur argument after it.
addPhotoExample('bad3', ...createPhotoContent('person-standing', 132, 80, 84, 0, 5));

// Fasting

addImage('fasting/fire.webp', [48, 48], 72, emojiWithShadow('fire', 24, 23, 42));
/** Images of the fasting modals, which show them at half the size of this box. */
const addModalImage = (name, light, ...content) =>
  addImage(`fasting/${name}.webp`, [208, 208], 312, glow(104, 104, 104, light), ...content);
addModalImage(
  'sandwich',
  '#DFF5DC',
  emojiWithShadow('sandwich', 104, 108, 146),
  sparkle(176, 50, 11),
);
addModalImage('wtf', '#E6E0FF', emojiWithShadow('face-with-raised-eyebrow', 104, 104, 138));
addModalImage('thumbDownMiddle', '#DDEBFF', emojiWithShadow('thumbs-down', 104, 106, 146));
addModalImage('halfFire', '#FFE0CC', partlyLitFlame(0.5));
/**
 * Shows the flame in full colour up to the given fraction of its height, measured from the bottom,
 * and pale above. The coloured copy lies exactly over the pale one, clipped along a wavy edge.
 */
function partlyLitFlame(fraction) {
  const [top, height] = [38, 136];
  // Height of the colour boundary: 0.5 gives 38 + 136 * 0.5 = 106, 1 gives the top at 38 and 0 the
  // bottom at 174.
  const edge = top + height * (1 - fraction);
  // Continues the clip path from the lower right corner. Q bends the right half up by its control
  // point and T mirrors that point, so the left half bends down.
  const wave = `V${edge}Q156 ${edge - 20} 104 ${edge}T0 ${edge}Z`;
  const flame = emoji('fire', 104, 104, 150);
  // The three colour rows share the same weights, which removes the hue; the different offsets add
  // a slight tint and lighten dark areas. The last row keeps the transparency, so the outline is
  // unchanged.
  const pale = `<filter id="pale"><feColorMatrix values="0.22 0.42 0.1 0 0.4 0.22 0.42 0.1 0 0.39 0.22 0.42 0.1 0 0.45 0 0 0 1 0"/></filter>`;
  return withShadow(
    `${pale}<g filter="url(#pale)">${flame}</g>${clip(`M0 208H208${wave}`, flame)}`,
    { y: 7, blur: 6, opacity: 0.26 },
  );
}
for (const [name, emojiName] of Object.entries({
  thumbDownSmall: 'thumbs-down',
  thumbUpSmall: 'thumbs-up',
  cupSmall: 'trophy',
  noNotifications: 'bell-with-slash',
})) {
  addImage(`fasting/${name}.webp`, [48, 48], 144, emojiWithShadow(emojiName, 24, 23, 42));
}
addImage(
  'fasting/resultBackground.webp',
  [375, 812],
  375,
  glow(187, 190, 180, '#F2FFD9', 0.6),
  ...Array.from({ length: 26 }, (_, i) => {
    // Remainders scatter the 26 shapes the same way on every run and keep their centres in the
    // upper 420 of 812 units. Shape 5 lands at x 60, y 321 with radius 5.4 and, not being
    // divisible by 3, is a circle.
    const [x, y, r] = [(i * 83 + 20) % 375, (i * 61 + 16) % 420, 3 + (i % 4) * 2.4];
    return i % 3
      ? `<circle cx="${x}" cy="${y}" r="${r}" fill="${WHITE}" opacity="0.2"/>`
      : `<g opacity="0.5">${sparkle(x, y, r + 4, WHITE)}</g>`;
  }),
);

// Stories: a card, a cover and a background for the texts, in the colours of each story

const STORIES = [
  ['#FCEDB6', 'lollipop', 'cookie', 'doughnut', 'candy'],
  ['#C4F3B9', 'hourglass-not-done', 'crescent-moon', 'green-salad', 'glass-of-milk'],
  ['#E7D7FF', 'pot-of-food', 'red-heart', 'bread', 'clinking-glasses'],
  ['#D0F2FB', 'red-apple', 'peanuts', 'banana', 'carrot'],
  ['#C8F4D7', 'steaming-bowl', 'avocado', 'egg', 'herb'],
  ['#FEE0D9', 'mirror', 'strawberry', 'sunflower', 'two-hearts'],
  ['#BFF7F2', 'shopping-cart', 'broccoli', 'tomato', 'cheese-wedge'],
  ['#FFD9FF', 'pancakes', 'alarm-clock', 'sun', 'full-moon'],
  ['#FFE1B8', 'cup-with-straw', 'lemon', 'droplet', 'tangerine'],
  ['#D6FBD0', 'woman-in-lotus-position', 'lotus', 'seedling', 'sunrise-over-mountains'],
];
// The position in STORIES gives the file number, so reordering the list reassigns the pictures.
// Cards show the main emoji alone, covers add three others and pages only the first two of them.
STORIES.forEach(([color, main, ...more], i) => {
  const deep = darken(color, 0.14);
  addImage(
    `stories/cards/story${i + 1}.webp`,
    [120, 140],
    240,
    gradientBackground([color, deep], [120, 140], { x2: 0.6 }),
    glow(66, 46, 56, WHITE, 0.7),
    emojiWithShadow(main, 66, 50, 76, 6),
  );
  addImage(
    `stories/covers/story${i + 1}.webp`,
    [390, 844],
    780,
    gradientBackground([color, deep], [390, 844]),
    glow(195, 360, 230, WHITE, 0.8),
    emojiWithShadow(main, 195, 360, 236),
    emojiWithShadow(more[0], 74, 524, 92, -12),
    emojiWithShadow(more[1], 318, 536, 96, 10),
    emojiWithShadow(more[2], 322, 192, 78, 12),
    sparkle(78, 220, 14, WHITE),
    sparkle(200, 552, 10, WHITE),
  );
  // Leaves space for the text below.
  addImage(
    `stories/pages/story${i + 1}.webp`,
    [390, 844],
    780,
    gradientBackground([color, deep], [390, 844]),
    glow(195, 220, 190, WHITE, 0.6),
    emojiWithShadow(more[0], 90, 262, 104, -8),
    emojiWithShadow(main, 206, 214, 148, 4),
    emojiWithShadow(more[1], 322, 272, 92, 8),
  );
});

// Yoga

Object.entries(COURSES).forEach(([course, [pose, tint, mat]], i) => {
  // Centres the figure on x, y. The scale assumes that yogi draws in a box of 300: a size of 290
  // at 195, 226 gives the corner 50, 81 and a scale of about 0.97.
  const figure = (x, y, size) =>
    transform(yogi(pose, { colorVariant: i % 2, mat }), {
      x: x - size / 2,
      y: y - size / 2,
      scale: size / 300,
    });
  // The points are fractions of width and height, so the same hills fit the header, tile and wide
  // formats. At 390 by 400 the outline starts at y 288 on the left and ends at 256 on the right.
  const hills = (width, height) =>
    `<path d="M0 ${height * 0.72}Q${width * 0.25} ${height * 0.58} ${width * 0.52} ${height * 0.7}T${width} ${height * 0.64}V${height}H0Z" fill="${mat}" opacity="0.28"/>`;
  addImage(
    `yoga/${course}/header.webp`,
    [390, 400],
    780,
    gradientBackground(tint, [390, 400]),
    glow(195, 190, 180, WHITE, 0.85),
    hills(390, 400),
    figure(195, 226, 290),
  );
  addImage(
    `yoga/${course}/tile.webp`,
    [164, 200],
    492,
    gradientBackground(tint, [164, 200]),
    glow(82, 130, 78, WHITE, 0.8),
    hills(164, 200),
    figure(82, 134, 120),
  );
  // In the list of courses, these two have a full-width tile.
  if (i === 0 || i === 5)
    addImage(
      `yoga/${course}/wide.webp`,
      [344, 150],
      1032,
      gradientBackground(tint, [344, 150]),
      glow(266, 75, 74, WHITE, 0.8),
      hills(344, 150),
      figure(266, 78, 142),
    );
});
// The index alternates the two colour variants. At scale 0.92 the 300 box becomes 276, which
// leaves 12 on the left and right, 8 above and 16 below.
for (const [i, pose] of Object.keys(POSES).entries()) {
  addImage(
    `yoga/poses/${pose}.webp`,
    [300, 300],
    300,
    gradientBackground(['#F4F0FF', '#DCD3FA'], [300, 300]),
    glow(150, 140, 145, WHITE, 0.85),
    transform(yogi(pose, { colorVariant: i % 2 }), { x: 12, y: 8, scale: 0.92 }),
  );
}
