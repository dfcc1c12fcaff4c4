/** Writes the three full-screen videos of the onboarding: node onboardingVideos.mjs [name] */

import { requireFfmpeg, encodeVideo, rasterize } from './video.mjs';
import { lettering } from './lettering.mjs';
import {
  WHITE,
  ball,
  glow,
  gradientBackground,
  line,
  linear,
  transform,
  withShadow,
  shadedShape,
} from './svg.mjs';
import {
  CHECK,
  badge,
  viewfinderCorners,
  dish,
  phone,
  sparkle,
  emojiWithShadow,
} from './sharedShapes.mjs';

const SIZE = [390, 844];
/**
 * Drawing functions receive seconds, not frame numbers, so another rate changes the number of
 * frames but not the speed.
 */
const FRAME_RATE = 24;

/**
 * Starts and ends with zero speed. It is meant for 0 to 1 only: beyond that the curve turns back,
 * and 1.5 would give 0 again, so easeBetween clamps first.
 */
const smooth = t => t * t * (3 - 2 * t);
const clamp = t => Math.min(1, Math.max(0, t));
/** Interpolates from 0 to 1 between two times. */
const easeBetween = (t, from, to) => smooth(clamp((t - from) / (to - from)));
/** Scale of an element that pops up, overshoots slightly and disappears. */
function pop(t, from, until) {
  const grown = clamp((t - from) / 0.3);
  // Grows to 1.12 in the first 65% of the 0.3 seconds, then settles at 1. Both branches give 1.12
  // at the switch, so the size does not jump.
  const large =
    grown < 0.65 ? smooth(grown / 0.65) * 1.12 : 1.12 - 0.12 * easeBetween(grown, 0.65, 1);
  return large * (1 - easeBetween(t, until, until + 0.25));
}
/**
 * Leaves out elements that are practically invisible, so hidden labels and food add no markup to
 * the frame.
 */
const place = (image, x, y, scale = 1, rotation = 0, opacity = 1) =>
  scale > 0.01 && opacity > 0.01
    ? `<g opacity="${opacity.toFixed(2)}">${transform(image, { x, y, scale, rotation })}</g>`
    : '';
/**
 * Turns a drawing into an image once, so frames can reuse it instead of building its shadows and
 * shapes again. The shift puts its centre on the origin, which makes place scale and rotate about
 * the centre.
 */
const rasterizeCentered = (size, content) =>
  transform(rasterize([size, size], content), { x: -size / 2, y: -size / 2 });

/**
 * The box is 20% larger than the dish to leave a margin, and the dish sits slightly above the
 * middle, which gives more room below for its shadow.
 */
const createDish = (id, size) =>
  rasterizeCentered(size * 1.2, dish(id, size * 0.6, size * 0.58, size));
const createObject = (name, size) =>
  rasterizeCentered(size * 1.3, emojiWithShadow(name, size * 0.65, size * 0.63, size));

/** A white label with a number, and a flame or a dot of the given colour. */
function createLabel(number, icon) {
  // Grows by 17 per character: '512' gives 56 + 51 = 107, and the image adds 12 on both sides.
  const width = 56 + number.length * 17;
  const content = [
    withShadow(`<rect x="12" y="10" width="${width}" height="46" rx="23" fill="${WHITE}"/>`, {
      y: 5,
      blur: 6,
      opacity: 0.3,
    }),
    icon === 'fire' ? emojiWithShadow('fire', 38, 32, 28) : ball(37, 33, 9, icon),
    `<path d="${lettering(number, 12 + 24 + width / 2 - 6, 33, 25)}" fill="#2A2433"/>`,
  ].join('');
  return transform(rasterize([width + 24, 72], content), { x: -(width + 24) / 2, y: -36 });
}

const table = rasterize(
  SIZE,
  [
    gradientBackground(['#E2BF97', '#B08260'], SIZE, { x2: 0.6 }),
    glow(130, 170, 330, '#FFF1D8', 0.75),
    ...Array.from(
      { length: 9 },
      (_, i) =>
        `<path d="M${-20 + i * 52} -10C${10 + i * 50} 260 ${-30 + i * 54} 520 ${6 + i * 52} 860" fill="none" stroke="#8C6244" stroke-width="${1 + (i % 3)}" opacity="0.13"/>`,
    ),
  ].join(''),
);
const viewfinder = rasterize(
  [330, 330],
  transform(viewfinderCorners(152, WHITE, 7), { x: 165, y: 165 }),
);
const scanLight = rasterize(
  [300, 70],
  (() => {
    const light = linear([
      [0, WHITE, 0],
      [1, WHITE, 0.55],
    ]);
    return `${light.def}<rect x="6" width="288" height="66" fill="${light.url}"/><rect y="64" width="300" height="5" rx="2.500" fill="${WHITE}"/>`;
  })(),
);

// The camera scans three dishes, one after the other

const SCANNED_DISHES = [
  ['mn_salmon_broccoli', '512', '42', '14', '32'],
  ['bf_oatmeal_berries', '379', '12', '58', '11'],
  ['mn_burrito_bowl', '534', '31', '62', '18'],
];
const SECONDS_PER_DISH = 3;

/**
 * Prepares the images once and returns a function that draws the frame for a given time, as snap
 * and balance do too.
 */
function camera() {
  const scannedDishes = SCANNED_DISHES.map(([id, kcal, protein, carbs, fats]) => ({
    image: createDish(id, 270),
    labels: [
      [createLabel(kcal, 'fire'), 195, 122],
      [createLabel(protein, '#ED5740'), 76, 232],
      [createLabel(carbs, '#FFB800'), 322, 262],
      [createLabel(fats, '#59B74F'), 92, 404],
    ],
  }));
  const y = 286;
  return time => {
    // At 4.5 seconds the index is 1 and t is 1.5. The outer remainder wraps to the first dish
    // after the last.
    const index = Math.floor(time / SECONDS_PER_DISH) % scannedDishes.length;
    const t = time % SECONDS_PER_DISH;
    const { image, labels } = scannedDishes[index];
    // For the first dish, at(-1) returns the last one, so the opening also has a dish sliding out.
    const previousImage = scannedDishes.at(index - 1).image;
    // Rises from 0 to 1 until 0.95 and falls back until 1.35, so the light moves down from y 76 to
    // 366 and up again.
    const scan = easeBetween(t, 0.55, 0.95) - easeBetween(t, 0.95, 1.35);
    // Drives the viewfinder, which tightens and becomes brighter; the labels have their own
    // staggered pop. Since pop overshoots to 1.12, the value is clamped where it is used for
    // opacity.
    const labelScale = pop(t, 0.5, SECONDS_PER_DISH - 0.3);
    const slide = easeBetween(t, 0, 0.5);
    return [
      table,
      slide < 1 ? place(previousImage, 195 - 420 * slide, y, 1, -40 * slide) : '',
      place(
        image,
        615 - 420 * slide,
        y,
        1 + 0.03 * easeBetween(t, 0.5, SECONDS_PER_DISH),
        40 - 40 * slide,
      ),
      place(
        transform(viewfinder, { x: -165, y: -165 }),
        195,
        y,
        1.12 - 0.12 * labelScale,
        0,
        0.35 + 0.65 * clamp(labelScale),
      ),
      t > 0.55 && t < 1.35 ? transform(scanLight, { x: 45, y: y - 210 + 290 * scan }) : '',
      ...labels.map(([label, labelX, labelY], i) =>
        place(label, labelX, labelY, pop(t, 1.25 + i * 0.1, SECONDS_PER_DISH - 0.35)),
      ),
    ].join('');
  };
}

// Tools for manual counting fly away when the phone takes a photo

function snap() {
  const tools = [
    ['abacus', 74, 150, 104, -14],
    ['pencil', 322, 138, 96, 10],
    ['balance-scale', 318, 420, 112, 8],
    ['notebook', 66, 424, 100, -10],
  ].map(([name, x, y, size, rotation]) => [createObject(name, size), x, y, rotation]);
  const dinner = createDish('mn_halloumi_salad', 236);
  const bars = [
    [96, '#59B74F'],
    [66, '#FFB800'],
    [80, '#ED5740'],
  ];
  const phoneImage = rasterizeCentered(
    470,
    phone(235, 235, 420, dish('mn_halloumi_salad', 0, -36, 158)),
  );
  // Centres the 96 box on the origin. Its pop below ends at 9 seconds, after the video is over, so
  // the badge never shrinks and leaves with the phone.
  const done = transform(rasterize([96, 96], badge('#59B74F', CHECK)), { x: -48, y: -48 });
  // The phone arrives by 2.9, the flash peaks at 3.15 and the tools fly off from 3.2. They are
  // back by 7.2, so a change to these times must still fit into the 7.5 seconds.
  return t => {
    const held = easeBetween(t, 2.2, 2.9) - easeBetween(t, 6.2, 6.9);
    const away = easeBetween(t, 3.2, 3.9) - easeBetween(t, 6.4, 7.2);
    const flash = easeBetween(t, 3.05, 3.15) - easeBetween(t, 3.15, 3.6);
    return [
      table,
      place(dinner, 195, 290, 1, 0, 1),
      ...tools.map(([image, x, y, rotation], i) => {
        const shake = Math.sin(t * 7 + i * 2) * 6 * (1 - away);
        // Pushes a tool away from the dish centre along its own direction. The abacus at 74, 150
        // moves by -290, -336 and ends well outside the picture.
        const [dx, dy] = [(x - 195) * 2.4 * away, (y - 290) * 2.4 * away];
        return place(image, x + dx, y + dy, 1, rotation + shake + 160 * away * (i % 2 ? 1 : -1));
      }),
      held > 0
        ? transform(
            [
              phoneImage,
              ...bars.map(([width, color], i) => {
                // Bars start 0.2 seconds apart. The minimum width of 14 equals their height, so a
                // new bar begins as a circle rather than a squashed shape.
                const grown = easeBetween(t, 3.6 + i * 0.2, 4.2 + i * 0.2);
                return grown > 0
                  ? `<rect x="-62" y="${74 + i * 27}" width="${Math.max(14, width * 1.25 * grown)}" height="14" rx="7" fill="${color}"/>`
                  : '';
              }),
              place(done, 84, -176, pop(t, 4.4, 9)),
            ].join(''),
            { x: 195, y: 290 + 720 * (1 - held), rotation: 10 * (1 - held) },
          )
        : '',
      flash > 0 ? `<rect width="390" height="844" fill="${WHITE}" opacity="${flash * 0.9}"/>` : '',
    ].join('');
  };
}

// Healthy food can have more calories

function balance() {
  const backdrop = rasterize(
    SIZE,
    [
      gradientBackground(['#BFE3C0', '#5FA36F'], SIZE, { x2: 0.5 }),
      glow(195, 250, 300, '#F6FFE6', 0.85),
      sparkle(52, 118, 10, WHITE),
      sparkle(340, 92, 13, WHITE),
    ].join(''),
  );
  const stand = rasterize(
    SIZE,
    withShadow(
      shadedShape('M187 196H203L208 474H182Z', '#8F7BEA') +
        shadedShape('M118 488Q118 468 142 468H248Q272 468 272 488V494H118Z', '#8F7BEA'),
      { y: 6, blur: 8, opacity: 0.3 },
    ),
  );
  const beam = rasterize(
    [330, 40],
    withShadow(shadedShape('M12 14H318Q324 14 324 20T318 26H12Q6 26 6 20T12 14Z', '#A796F2'), {
      y: 4,
      blur: 4,
    }) + ball(165, 20, 14, '#FFC93C'),
  );
  const pan = rasterize(
    [150, 170],
    line('M75 8L16 124M75 8L134 124', '#F3EFFF', 3.5) +
      `${withShadow(shadedShape('M8 122H142C138 146 112 156 75 156S12 146 8 122Z', '#FFC93C'), { y: 5, blur: 5, opacity: 0.3 })}`,
  );
  // The treat comes first and goes on the left; the food with more calories comes second, on the
  // side that sinks.
  const pairs = [
    ['hamburger', '420', 'green-salad', '560'],
    ['doughnut', '250', 'peanuts', '340'],
  ].map(([treat, less, healthy, more]) => [
    [createObject(treat, 116), createLabel(less, 'fire')],
    [createObject(healthy, 116), createLabel(more, 'fire')],
  ]);
  const secondsPerPair = 4;
  return time => {
    const t = time % secondsPerPair;
    const pair = pairs[Math.floor(time / secondsPerPair) % pairs.length];
    // Waits until both foods have landed, the second at 0.75, and is level again when the pair
    // ends.
    const tip = easeBetween(t, 0.9, 1.5) - easeBetween(t, secondsPerPair - 0.5, secondsPerPair);
    // A fading swing after the beam has tipped. It begins at zero, so there is no jump, and one
    // second later its reach has dropped from 5 degrees to about 0.55.
    const sway = t > 1.5 ? Math.sin((t - 1.5) * 6) * Math.exp((1.5 - t) * 2.2) * 5 : 0;
    const rotation = (13 + sway) * tip;
    const angle = (rotation * Math.PI) / 180;
    const pans = pair.map(([food, label], i) => {
      const side = i ? 1 : -1;
      // The ends of the beam, 130 from the pivot at 195, 206. At 13 degrees the right one is at
      // about 322, 235 and the left at 68, 177. The pans are only moved to these points, not
      // rotated, so they hang straight.
      const [x, y] = [195 + side * 130 * Math.cos(angle), 206 + side * 130 * Math.sin(angle)];
      const fallen = easeBetween(t, 0.1 + i * 0.2, 0.55 + i * 0.2);
      const shrunk = easeBetween(t, secondsPerPair - 0.45, secondsPerPair - 0.1);
      return [
        transform(pan, { x: x - 75, y: y - 8 }),
        place(food, x, y + 68 - 420 * (1 - fallen), 1 - shrunk),
        place(label, x, y + 180, pop(t, 1.7 + i * 0.2, secondsPerPair - 0.6)),
      ].join('');
    });
    // The beam is painted last, over the tops of the pans. Its inner shift puts the pivot on the
    // origin, so the rotation turns it about the golden ball.
    return [
      backdrop,
      stand,
      ...pans,
      transform(transform(beam, { x: -165, y: -20 }), { x: 195, y: 206, rotation }),
    ].join('');
  };
}

/**
 * The drawing functions are created here, so images for the three videos are prepared even if one
 * name is chosen. The 8 seconds of healthy are two pairs of 4 and have to follow secondsPerPair.
 */
const VIDEOS = {
  intro: { draw: camera(), seconds: SECONDS_PER_DISH * SCANNED_DISHES.length },
  longTerm: { draw: snap(), seconds: 7.5 },
  healthy: { draw: balance(), seconds: 8 },
};

requireFfmpeg();
for (const [name, { draw, seconds }] of Object.entries(VIDEOS)) {
  // Without an argument every video is written; a name that is not a key of VIDEOS skips them all.
  if (process.argv[2] && process.argv[2] !== name) continue;
  await encodeVideo(`app/assets/videos/${name}.mp4`, {
    size: SIZE,
    pixels: 720,
    count: Math.round(seconds * FRAME_RATE),
    rate: FRAME_RATE,
    quality: 27,
    // Converts the frame number to seconds; longTerm, for example, has 180 frames. The markup is
    // built only when content is called.
    draw: index => ({ key: index, content: () => draw(index / FRAME_RATE) }),
  });
}
