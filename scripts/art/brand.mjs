/** Writes the app icons, the splash screen, and the mascots with their backgrounds. */

import { emoji } from './emoji.mjs';
import { lettering } from './lettering.mjs';
import { MASCOTS, groundShadow, mascot } from './mascots.mjs';
import { save } from './output.mjs';
import {
  INK,
  withBlur,
  seededRandom,
  clip,
  glow,
  gradientBackground,
  line,
  transform,
  roundedPath,
  withShadow,
} from './svg.mjs';

const SQUARE = [1024, 1024];

const GREEN = [
  [0, '#8BE08A'],
  [0.55, '#45BE78'],
  [1, '#1C9A78'],
];
const meadow =
  gradientBackground(GREEN, SQUARE, { x1: 0.1, x2: 0.9 }) +
  `<g opacity="0.7">${glow(330, 250, 560, '#F4FFC9', 0.9)}</g>`;
const bust = (x, y, scale) =>
  withShadow(transform(mascot('zavevi', { headTurn: -0.06 }), { x: x - 200 * scale, y, scale }), {
    y: 14,
    blur: 26,
    opacity: 0.25,
    color: '#0B5A48',
  });

const icon = meadow + bust(512, 98, 3.05);
await save('app/icon.png', SQUARE, icon, 1024);
await save('app/adaptive-icon.png', SQUARE, bust(512, 236, 2.3), 1024);
await save('app/adaptive-background.png', SQUARE, meadow, 432);
const roundIcon = clip(roundedPath(1024, 1024, 230), icon);
await save('app/favicon.png', SQUARE, roundIcon, 96);
await save('brand/logo.webp', SQUARE, roundIcon, 240);
await save(
  'app/splash.png',
  SQUARE,
  transform(groundShadow() + mascot('zavevi'), { x: 112, y: 112, scale: 2 }),
  768,
);

// Android only uses the alpha channel of notification icons.
const head = 'M512 190a390 390 0 1 0 0 780a390 390 0 1 0 0-780';
const tuft = 'M470 230C400 150 440 60 570 20C540 100 570 160 560 230Z';
const eyes =
  'M300 500a54 66 0 1 0 108 0a54 66 0 1 0-108 0M616 500a54 66 0 1 0 108 0a54 66 0 1 0-108 0';
const bill =
  'M300 700C320 620 430 580 512 580S704 620 724 700C690 790 600 820 512 820S334 790 300 700';
const smile = 'M372 690Q512 760 652 690';
const silhouette = color =>
  `<g fill="${color}"><path d="${tuft}"/><path fill-rule="evenodd" d="${head}${eyes}${bill}"/></g>` +
  line(smile, color, 34);
await save('app/notification-icon.png', SQUARE, silhouette('#FFFFFF'), 96);
await save(
  'brand/blackLogo.webp',
  [124, 36],
  transform(silhouette(INK), { x: -2, y: 0, scale: 0.035 }) +
    `<path d="${lettering('Dovu', 80, 19, 36)}" fill="${INK}"/>`,
  372,
);

const BACKGROUNDS = {
  zavevi: { foods: ['broccoli', 'avocado'], sky: ['#FFF3C9', '#FFD98A'], hill: '#FFC65C' },
  robbin: { foods: ['cherries', 'blueberries'], sky: ['#FFE3DC', '#F7B3A8'], hill: '#EE9488' },
  bamboo: { foods: ['leafy-green', 'green-apple'], sky: ['#E6F7DF', '#B5E3B0'], hill: '#8CCB8B' },
  whisky: { foods: ['fish', 'shrimp'], sky: ['#FFEBD6', '#FFC99A'], hill: '#F8AC73' },
  kurwin: { foods: ['sushi', 'shrimp'], sky: ['#E3F0FF', '#A9CCF7'], hill: '#DDEEFF' },
  cappy: { foods: ['carrot', 'watermelon'], sky: ['#F7EBDD', '#DDBB98'], hill: '#C79C74' },
  blobbo: { foods: ['strawberry', 'kiwi-fruit'], sky: ['#E6E4FF', '#B6B5F3'], hill: '#9A9AE6' },
};
const MASCOT_SIZE = [393, 247];
const SCREEN_SIZE = [390, 844];

function createBackground(name, { sky, hill }) {
  const random = seededRandom(name);
  const dots = Array.from({ length: 22 }, () => {
    const r = random(2, 9);
    return `<circle cx="${random(0, 390)}" cy="${random(40, 460)}" r="${r}" fill="#FFFFFF" opacity="${random(0.15, 0.5)}"/>`;
  });
  const slope = (y, lift, color, opacity) =>
    `<path d="M-20 ${y}C80 ${y - lift} 190 ${y - lift * 0.7} 260 ${y - 6}S390 ${y + lift * 0.3} 420 ${y - lift * 0.5}V860H-20Z" fill="${color}" opacity="${opacity}"/>`;
  return `${gradientBackground(sky, SCREEN_SIZE)}${glow(195, 300, 240, '#FFFFFF', 0.85)}${withBlur(dots.join(''), 1)}${slope(470, 46, hill, 0.45)}${slope(540, -34, hill, 0.6)}`;
}

for (const name of Object.keys(MASCOTS)) {
  const { foods } = BACKGROUNDS[name];
  const scale = 0.57;
  const food = (name, x, y, size, rotation) =>
    withShadow(emoji(name, x, y, size, rotation), { y: 3, blur: 3, opacity: 0.25 });
  await save(
    `mascots/${name}.webp`,
    MASCOT_SIZE,
    transform(groundShadow() + mascot(name), { x: 196.5 - 200 * scale, y: 11, scale }) +
      food(foods[0], 88, 203, 56, -10) +
      food(foods[1], 306, 207, 48, 10),
    786,
  );
  await save(
    `mascots/backgrounds/${name}.webp`,
    SCREEN_SIZE,
    createBackground(name, BACKGROUNDS[name]),
    390,
  );
}
