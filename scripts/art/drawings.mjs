/**
 * Drawings that the open icon set lacks, in its grid (256 units) and its manner: round ends,
 * round heads. `line` is stroked with the weight that the icon is used at, `d` is filled.
 */

import { wordmark } from './wordmark.mjs';

const head = (x, y, r = 24) =>
  `M${x - r} ${y}a${r} ${r} 0 1 0 ${2 * r} 0a${r} ${r} 0 1 0 ${-2 * r} 0Z`;
const disc = (x, y, r) => head(x, y, r);
const line = (...paths) => paths.map(d => ({ line: d }));

const WHITE = '#FFFFFF';

const heart =
  'M24 41C14 34 8 28 8 20.5C8 15 12 11.5 16.3 11.5C19.6 11.5 22.400 13.300 24 16C25.600 13.300 28.400 11.500 31.700 11.500C36 11.500 40 15 40 20.500C40 28 34 34 24 41Z';

function shifted(d, dx, dy, scale) {
  return { d, transform: `translate(${dx} ${dy}) scale(${scale})` };
}

const figures = {
  coreTraining: line(
    head(60, 64),
    'M88 108L132 184L180 124L220 184',
    'M92 120L148 104',
    'M32 216H224',
  ),
  dance: line(
    head(136, 44),
    'M132 92L124 144L172 168L156 224',
    'M124 144L92 184L48 200',
    'M132 96L180 104L208 64',
    'M132 96L84 104L60 60',
  ),
  elliptical: line(
    head(108, 40),
    'M108 84L104 136L140 168L128 208',
    'M104 136L72 168L44 200',
    'M108 92L140 120L180 112',
    'M196 64L172 208',
    'M32 224H216',
  ),
  interval: line(
    head(128, 40),
    'M128 88V144',
    'M56 48L84 96L128 100L172 96L200 48',
    'M84 224L68 176L128 144L188 176L172 224',
  ),
  rowing: line(
    head(92, 52),
    'M84 96L96 168L152 128L196 176',
    'M86 108L160 104',
    'M164 84V124',
    'M208 152L184 196',
    'M32 208H176',
  ),
  jumpRope: line(
    head(128, 40),
    'M128 84V144L112 200',
    'M128 144L148 200',
    'M128 92L92 124L64 112',
    'M128 92L164 124L192 112',
    'M64 112C20 200 60 236 128 236C196 236 236 200 192 112',
  ),
  pilates: line(head(64, 72), 'M88 116L124 192L224 112', 'M92 124L168 112', 'M40 216H216'),
  stairStepper: line(
    head(100, 40),
    'M100 84L96 136L140 144V172',
    'M96 136L84 176L56 204',
    'M100 92L132 116L164 100',
    'M32 232H104V200H168V168H224',
  ),
  lifting: line(
    head(128, 84),
    'M28 40H228',
    'M52 16V64',
    'M204 16V64',
    'M84 40L88 112L128 128L168 112L172 40',
    'M128 128V172L96 232',
    'M128 172L160 232',
  ),
  yoga: line(
    head(128, 48),
    'M128 92V152',
    'M128 96L84 120L56 172',
    'M128 96L172 120L200 172',
    'M40 208C96 216 124 192 128 152C132 192 160 216 216 208',
  ),
};

export const DRAWINGS = {
  ...figures,
  kettlebell: line(
    'M88 112L76 64C72 44 84 32 104 32H152C172 32 184 44 180 64L168 112',
    disc(128, 160, 64),
  ),
  apple: line(
    'M128 92C100 72 44 76 44 136C44 188 80 224 104 224C116 224 120 218 128 218C136 218 140 224 152 224C176 224 212 188 212 136C212 76 156 72 128 92Z',
    'M128 88C128 60 140 40 168 32',
  ),
  scale: line(
    'M64 36H192A28 28 0 0 1 220 64V192A28 28 0 0 1 192 220H64A28 28 0 0 1 36 192V64A28 28 0 0 1 64 36Z',
    'M80 116A60 60 0 0 1 176 116H80Z',
    'M128 112L144 88',
  ),
  scaleFill: [
    {
      d: 'M64 28A36 36 0 0 0 28 64V192A36 36 0 0 0 64 228H192A36 36 0 0 0 228 192V64A36 36 0 0 0 192 28H64ZM128 64C155 64 177 77 190 97C196 107 189 120 177 120H135L151 93A10 10 0 0 0 134 83L112 120H79C67 120 60 107 66 97C79 77 101 64 128 64Z',
    },
  ],
  drumstick: [
    {
      d: 'M156 20C208 20 240 56 236 104C232 152 196 176 156 176C138 176 126 184 116 194L62 140C72 130 80 118 80 100C80 54 112 20 156 20Z',
    },
    {
      d: 'M50 152L104 206L90 220C94 236 80 248 66 244C56 241 52 234 52 226C52 218 46 210 38 208C28 208 18 206 13 196C7 182 20 166 36 168Z',
    },
  ],
  googleG: {
    box: [24, 24],
    shapes: [
      { line: 'M19.07 6.35A9 9 0 0 0 4.21 7.5', color: '#EA4335', weight: 4 },
      { line: 'M4.21 7.5A9 9 0 0 0 4.21 16.5', color: '#FBBC05', weight: 4 },
      { line: 'M4.21 16.500A9 9 0 0 0 17.790 18.900', color: '#34A853', weight: 4 },
      {
        d: 'M12 10H22.800A11 11 0 0 1 19.080 20.430L16.510 17.360A7 7 0 0 0 18.700 14H12Z',
        color: '#4285F4',
      },
    ],
  },
  appleHealth: {
    box: [48, 48],
    shapes: [
      {
        d: 'M12 1H36A11 11 0 0 1 47 12V36A11 11 0 0 1 36 47H12A11 11 0 0 1 1 36V12A11 11 0 0 1 12 1Z',
        color: WHITE,
      },
      {
        line: 'M12 1H36A11 11 0 0 1 47 12V36A11 11 0 0 1 36 47H12A11 11 0 0 1 1 36V12A11 11 0 0 1 12 1Z',
        color: '#E6E6E6',
        weight: 1,
      },
      { ...shifted(heart, 4.8, 3.4, 0.8), color: '#FF3B6B' },
    ],
  },
  healthConnect: {
    box: [48, 48],
    shapes: [
      {
        d: 'M12 1H36A11 11 0 0 1 47 12V36A11 11 0 0 1 36 47H12A11 11 0 0 1 1 36V12A11 11 0 0 1 12 1Z',
        color: WHITE,
      },
      {
        line: 'M12 1H36A11 11 0 0 1 47 12V36A11 11 0 0 1 36 47H12A11 11 0 0 1 1 36V12A11 11 0 0 1 12 1Z',
        color: '#E6E6E6',
        weight: 1,
      },
      {
        line: 'M24 36C15 30 11 25.500 11 20.500C11 16.500 14 14 17.300 14C20.500 14 22.500 16 24 18.500',
        color: '#4C85FF',
        weight: 4.5,
      },
      {
        line: 'M24 18.500C25.500 16 27.500 14 30.700 14C34 14 37 16.500 37 20.500C37 25.500 33 30 24 36',
        color: '#59B74F',
        weight: 4.5,
      },
    ],
  },

  // Legends of the charts.
  weekdayLegend: {
    box: [16, 16],
    shapes: [{ d: 'M5 3H11A2 2 0 0 1 13 5V11A2 2 0 0 1 11 13H5A2 2 0 0 1 3 11V5A2 2 0 0 1 5 3Z' }],
  },
  cheatMealLegend: {
    box: [16, 16],
    shapes: [
      {
        d: 'M5 3H11A2 2 0 0 1 13 5V11A2 2 0 0 1 11 13H5A2 2 0 0 1 3 11V5A2 2 0 0 1 5 3Z',
        opacity: 0.32,
      },
      { line: 'M5.500 12.500L12.500 5.500M3.500 9.500L9.500 3.500', weight: 1.5 },
    ],
  },
  goalLegend: {
    box: [16, 16],
    shapes: [{ line: 'M1.500 8H4.500M7 8H10M12.500 8H14.500', color: '#EB482F', weight: 2 }],
  },

  // Drawings with a place of their own.
  snapButton: {
    box: [80, 80],
    shapes: [
      { line: disc(40, 40, 37.5), color: WHITE, weight: 4 },
      { d: disc(40, 40, 31), color: WHITE },
    ],
  },
  cameraGrid: {
    box: [390, 520],
    stretch: true,
    shapes: [
      {
        line: 'M130 0V520M260 0V520M0 173.300H390M0 346.700H390',
        color: WHITE,
        opacity: 0.4,
        weight: 1,
      },
    ],
  },
  shareLogo: wordmark(),
  progressPattern: {
    box: [200, 16],
    slice: true,
    shapes: [
      {
        line: Array.from({ length: 28 }, (_, i) => `M${i * 8 - 12} 18L${i * 8 + 8} -2`).join(''),
        color: '#222222',
        opacity: 0.12,
        weight: 2,
      },
    ],
  },
  clip: {
    box: [56, 72],
    shapes: [
      {
        line: 'M40 22V50A12 12 0 0 1 16 50V18A8 8 0 0 1 32 18V46A4 4 0 0 1 24 46V24',
        color: '#A5AEBB',
        weight: 4,
      },
    ],
  },
  colon: {
    box: [40, 32],
    shapes: [
      {
        d: 'M16 4C8 7 3 13 3 21A7.500 7.500 0 1 0 10.500 13.500C11 11 13 8.500 17.500 6.500ZM36 4C28 7 23 13 23 21A7.500 7.500 0 1 0 30.500 13.500C31 11 33 8.500 37.500 6.500Z',
        color: '#FF9900',
      },
    ],
  },
  branch: {
    box: [31, 80],
    shapes: [
      { line: 'M30 78C18 69 12 57 12 45C12 32 16 21 24 13', color: '#EAB04A', weight: 1.6 },
      ...[
        [20, 4, 20],
        [11, 15, -8],
        [6.5, 28, -22],
        [6, 42, -40],
        [10, 56, -56],
        [18, 68, -70],
      ].map(([x, y, a]) => ({
        d: 'M0 0C-6 -3 -7.500 -9 -5 -14C0 -11 2 -5 0 0Z',
        transform: `translate(${6.3 + x * 0.9} ${9.8 + y * 0.9}) rotate(${a}) scale(0.9)`,
        color: '#FFB800',
      })),
      ...[
        [13, 13, 50],
        [8, 26, 40],
        [6.5, 40, 28],
        [9.5, 54, 14],
        [16, 66, 0],
      ].map(([x, y, a]) => ({
        d: 'M0 0C-1 -6 2 -11 8 -12.500C9 -7 5.500 -1.500 0 0Z',
        transform: `translate(${6.3 + x * 0.9} ${9.8 + y * 0.9}) rotate(${a - 10}) scale(0.9)`,
        color: '#FFCE4D',
      })),
    ],
  },
  stars: { box: [104, 20], shapes: stars(5, 21, 10) },
  smallStars: { box: [68, 12], shapes: stars(5, 14, 6) },
  warningBadge: {
    box: [40, 40],
    shapes: [
      { d: disc(20, 20, 20), color: '#FFB800' },
      { line: 'M20 11V22', color: WHITE, weight: 4 },
      { d: disc(20, 29, 2.6), color: WHITE },
    ],
  },
  checkmarkBadge: {
    box: [40, 40],
    shapes: [
      { d: disc(20, 20, 20), color: '#59B74F' },
      { line: 'M12 20.500L17.500 26L28.500 15', color: WHITE, weight: 4 },
    ],
  },
  cameraAim: {
    box: [256, 256],
    shapes: [
      {
        line: 'M12 64V44A32 32 0 0 1 44 12H64M192 12H212A32 32 0 0 1 244 44V64M244 192V212A32 32 0 0 1 212 244H192M64 244H44A32 32 0 0 1 12 212V192',
        color: WHITE,
        weight: 6,
      },
    ],
  },
  femaleSilhouette: silhouette(
    'M36 44C24 47 20 54 20 64L24 100C25 106 33 106 33 100L32 74L38 96L26 140H38L41 196C41 204 52 204 52 196V142H56V196C56 204 67 204 67 196L70 140H82L70 96L76 74L75 100C75 106 83 106 84 100L88 64C88 54 84 47 72 44C62 41 46 41 36 44Z',
  ),
  maleSilhouette: silhouette(
    'M32 44C20 47 14 54 14 66L18 110C19 117 28 117 28 110L29 76L34 120L36 196C36 204 51 204 51 196L53 132H55L57 196C57 204 72 204 72 196L74 120L79 76L80 110C80 117 89 117 90 110L94 66C94 54 88 47 76 44C64 41 44 41 32 44Z',
  ),
  otherSilhouette: silhouette(
    'M34 44C22 47 17 54 17 65L21 105C22 112 30 112 30 105L31 75L36 118L37 196C37 204 51 204 51 196L53 136H55L57 196C57 204 71 204 71 196L72 118L77 75L78 105C78 112 86 112 87 105L91 65C91 54 86 47 74 44C63 41 45 41 34 44Z',
  ),
  workoutsOne: workouts(1),
  workoutsThree: workouts(3),
  workoutsSix: workouts(6),

  // Home's small marks.
  tooltipArrow: {
    box: [20, 10],
    shapes: [{ d: 'M0 10C4 10 5.500 7 7.500 3.500C9 1 11 1 12.500 3.500C14.500 7 16 10 20 10Z' }],
  },
};

function stars(count, step, r) {
  const points = Array.from({ length: 10 }, (_, i) => {
    const a = (Math.PI / 5) * i - Math.PI / 2;
    const length = i % 2 ? r * 0.5 : r * 0.92;
    return `${(r + Math.cos(a) * length).toFixed(2)} ${(r + Math.sin(a) * length).toFixed(2)}`;
  });
  const star = `M${points.join('L')}Z`;
  return Array.from({ length: count }, (_, i) => ({
    d: star,
    edge: r * 0.16,
    transform: `translate(${i * step} 0)`,
    color: '#FFB800',
  }));
}

function silhouette(body) {
  return {
    box: [108, 208],
    shapes: [
      { d: disc(54, 20, 16), color: '#D9DDE3' },
      { d: body, color: '#D9DDE3' },
    ],
  };
}

/** A week of seven dots, the days with a workout filled. */
function workouts(count) {
  const filled = { 1: [3], 3: [1, 3, 5], 6: [0, 1, 2, 3, 4, 5] }[count];
  return {
    box: [72, 12],
    shapes: Array.from({ length: 7 }, (_, i) => ({
      d: disc(6 + i * 10, 6, 4),
      color: filled.includes(i) ? '#59B74F' : '#E6E6E6',
    })),
  };
}
