/** The seven mascots, each in a box of 400 × 400 and animated by a pose. */

import {
  INK,
  PLUM,
  WHITE,
  ball,
  withBlur,
  clip,
  ellipsePath,
  line,
  lighten,
  mix,
  transform,
  points,
  radial,
  darken,
  shadedShape,
} from './svg.mjs';

/** The default pose. `headTurn` is in radians, `lean` in degrees. */
const REST = { blink: 0, headTurn: 0, nod: 0, squash: 0, lean: 0, kick: 0, flap: 0, hop: 0 };

/** Creates a smooth closed outline from the points of its right half. */
function outline(text) {
  // Pairs of x and y from top to bottom, with x measured from the centre line at 200.
  const half = points(text);
  const right = half.map(([x, y]) => [200 + x, y]);
  // Mirrors the points and reverses them so that the path climbs back to the start. End points on
  // the centre line are left out, as they would appear twice: the ten points of ROUND give eight
  // here and 18 in all.
  const left = half
    .slice(half[0][0] === 0 ? 1 : 0, half.at(-1)[0] === 0 ? -1 : undefined)
    .reverse()
    .map(([x, y]) => [200 - x, y]);
  const all = [...right, ...left];
  // Wraps around the closed outline. Adding the length is needed for i = -1, since the remainder
  // of a negative number is negative in JavaScript.
  const at = i => all[(i + all.length) % all.length];
  return (
    all.reduce(
      (d, [x, y], i) => {
        const [px, py] = at(i - 1);
        const [nx, ny] = at(i + 1);
        const [nnx, nny] = at(i + 2);
        // A Catmull-Rom curve written as Béziers: at each point the curve runs parallel to the
        // line between its two neighbours. The top of ROUND, (200, 36), has neighbours at (158,
        // 43) and (242, 43), so its control point is (214, 36) and the head is level there.
        return `${d}C${x + (nx - px) / 6} ${y + (ny - py) / 6} ${nx - (nnx - x) / 6} ${ny - (nny - y) / 6} ${nx} ${ny}`;
      },
      `M${all[0].join(' ')}`,
    ) + 'Z'
  );
}

/** Shades a body: highlight on the upper left, shadow below. */
function body(d, color, deep = darken(color, 0.3), gleaming = 0.5) {
  // The centre of the light lies at the upper left. `gleaming` sets both how light it is and how
  // opaque the gleam is, so dull fur passes a low value.
  const { url, def } = radial(
    [
      [0, lighten(color, gleaming)],
      [0.45, color],
      [1, deep],
    ],
    { cx: 0.36, cy: 0.22, r: 0.95 },
  );
  // The ellipse and the gleam have fixed places in the box of 400, whatever the outline.
  const shade = withBlur(
    `<ellipse cx="215" cy="392" rx="150" ry="52" fill="${deep}" opacity="0.75"/>`,
    22,
  );
  const gleam = withBlur(
    `<ellipse cx="150" cy="92" rx="48" ry="30" fill="${WHITE}" opacity="${gleaming}" transform="rotate(-28 150 92)"/>`,
    15,
  );
  // The clip keeps the blurred shade and gleam from spilling over the outline.
  return `${def}<path d="${d}" fill="${url}"/>${clip(d, shade + gleam)}`;
}

/** Places a part of the face on the round head, which may be turned. */
function onHead({ headTurn, nod }, x, y, content, { radius = 104 } = {}) {
  // Treats x as a position on a cylinder and finds its angle. x must stay below the radius in
  // size: beyond it asin gives NaN.
  const rest = Math.asin(x / radius);
  const angle = rest + headTurn;
  // Narrows parts that turn away and widens those that turn to the front. With headTurn 0.25, the
  // eye at 42 moves to about 64 and shrinks to 0.86, while the one at -42 moves to about -17 and
  // grows to 1.08. The minimum of 0.12 stops a part from vanishing or flipping past the edge.
  const scaleX = Math.max(0.12, Math.cos(angle) / Math.cos(rest));
  return transform(content, { x: 200 + Math.sin(angle) * radius, y: y + nod, scaleX, scaleY: 1 });
}

/**
 * Drawn around the origin, as `onHead` moves it into place.
 */
function eye(blink, size = 1) {
  // Above this value the ellipse would be under 3.5 units high, so a curved lid replaces it.
  if (blink > 0.82) {
    return line(`M${-15 * size} -1Q0 ${11 * size} ${15 * size} -1`, INK, 6 * size);
  }
  const height = 19 * (1 - blink);
  return transform(
    `<ellipse rx="14.500" ry="${height}" fill="${INK}"/>` +
      `<ellipse cx="-4.500" cy="${-height * 0.4}" rx="5" ry="${height * 0.3}" fill="${WHITE}"/>` +
      `<circle cx="5" cy="${height * 0.45}" r="2.400" fill="${WHITE}" opacity="0.7"/>`,
    { scale: size },
  );
}

const cheek = color => withBlur(`<ellipse rx="17" ry="11" fill="${color}" opacity="0.75"/>`, 4);

/**
 * Two arcs that meet in the middle. `width` is half of the whole mouth, so 12 spans from -12 to
 * 12.
 */
const smile = width =>
  line(
    `M${-width} 0Q${-width / 2} ${width * 0.85} 0 0Q${width / 2} ${width * 0.85} ${width} 0`,
    INK,
    5,
  );

function eyes(pose, x, y, size = 1) {
  return [-x, x].map(side => onHead(pose, side, y, eye(pose.blink, size))).join('');
}

/** Cheeks fade out at the edge of the turned head. */
function cheeks(pose, x, y, color) {
  return [-x, x]
    .map(side => {
      // The cheek on the side the head turns to fades, and the clamp keeps the other at 1. At
      // headTurn 0.2 the fading cheek is at 0.5, at 0.4 it is gone.
      const faded = Math.min(1, Math.max(0, 1 - (pose.headTurn * Math.sign(side)) / 0.4));
      // Turning also draws the cheeks slightly inwards: at 0.4 an x of 62 becomes about 59.
      return onHead(
        pose,
        side * (1 - 0.12 * Math.abs(pose.headTurn)),
        y,
        `<g opacity="${faded}">${cheek(color)}</g>`,
      );
    })
    .join('');
}

/** Both arms or wings, raised by `flap`. */
function arms({ flap }, color, { x = 108, y = 232, length = 44, width = 21, rest = 18 } = {}) {
  // An arm hangs from its shoulder at the origin, so rotation swings it about its upper end,
  // outwards on both sides. With rest 18, a flap of 0.5 gives 18 + 47.5 = 65.5°. The soft shadow
  // on the body fades as the arm lifts and is gone at a flap of 0.25.
  return [-1, 1]
    .map(side =>
      transform(
        withBlur(
          `<ellipse cx="${-side * 7}" cy="${length * 0.72 + 4}" rx="${width - 3}" ry="${length - 3}" fill="${darken(color, 0.45)}" opacity="${0.35 * Math.max(0, 1 - flap * 4)}"/>`,
          5,
        ) + shadedShape(ellipsePath(0, length * 0.72, width, length), color, { shade: 0.22 }),
        {
          x: 200 + side * (x - 8),
          y,
          rotation: -side * (rest + flap * 95),
        },
      ),
    )
    .join('');
}

function feet({ kick }, foot, { x = 46, y = 366 } = {}) {
  return [-1, 1]
    .map(side => {
      // Just the right foot kicks. At kick 1 it moves 64 out and 52 up and tilts by 62°.
      const lift = side > 0 ? kick : 0;
      return transform(foot, {
        x: 200 + side * (x + lift * 64),
        y: y - lift * 52,
        rotation: -side * lift * 62,
        scaleX: side,
      });
    })
    .join('');
}

/**
 * The offset of 4 points outwards on both sides, because `feet` mirrors the left foot.
 */
const paw = (color, rx = 34, ry = 19) => ball(4, 0, rx, color, ry, { shade: 0.25 });

const webbedFoot = color =>
  shadedShape(
    'M-22 -10C-8 -20 10 -18 22 -8C34 -10 48 -2 46 8C44 18 30 18 22 15C14 22 2 21 -3 15C-14 20 -30 18 -32 8C-33 0 -28 -5 -22 -10Z',
    color,
    { shade: 0.25 },
  );

/** Squashes, tilts and raises a mascot, relative to the ground between its feet. */
function applyPose({ squash, lean, hop }, content) {
  // SVG applies these from right to left: the ground point (200, 376) goes to the origin, then
  // come squash, lean and the way back, raised by the hop. The feet thus stay put while squashing:
  // at 0.2 the top of ROUND moves from 36 to 104.
  return `<g transform="translate(200 ${376 - hop}) rotate(${lean}) scale(${1 + squash * 0.5} ${1 - squash}) translate(-200 -376)">${content}</g>`;
}

/**
 * Shared by the robin, panda, cat and penguin, and also their clip for markings, so a change here
 * reshapes all four.
 */
const ROUND = outline('0,36 42,43 78,68 99,108 105,158 110,214 126,280 112,342 58,370 0,374');

function duck(pose) {
  const yellow = '#FFCB2E';
  const shape = outline(
    '0,40 38,47 72,72 91,110 91,152 82,190 108,232 128,290 108,346 56,368 0,372',
  );
  const bill =
    shadedShape(
      'M-40 2C-40 -12 -18 -20 0 -20C18 -20 40 -12 40 2C40 14 20 20 0 20C-20 20 -40 14 -40 2Z',
      '#FF8A1F',
      { shade: 0.22 },
    ) +
    line('M-33 4C-16 12 16 12 33 4', '#C24E12', 4) +
    `<ellipse cx="-10" cy="-10" rx="3" ry="2" fill="#C24E12" opacity="0.6"/><ellipse cx="10" cy="-10" rx="3" ry="2" fill="#C24E12" opacity="0.6"/>`;
  const tuft = shadedShape(
    'M-4 10C-20 2 -24 -14 -16 -26C-12 -16 -6 -12 0 -10C-2 -22 4 -34 14 -38C12 -26 16 -16 12 -6C18 -10 24 -10 28 -8C24 4 12 12 -4 10Z',
    yellow,
  );
  // The tuft comes first so that the body hides its root, and it follows the head at half the
  // turn.
  return applyPose(
    pose,
    onHead({ ...pose, headTurn: pose.headTurn * 0.5 }, 0, 50, tuft) +
      body(shape, yellow, '#F58A1C') +
      withBlur(`<ellipse cx="200" cy="304" rx="70" ry="56" fill="#FFF3C4" opacity="0.85"/>`, 9) +
      arms(pose, '#FFBE1A', { x: 106, y: 232, length: 46, width: 24, rest: 14 }) +
      cheeks(pose, 62, 158, '#FF7A59') +
      eyes(pose, 42, 124) +
      onHead(pose, 0, 158, bill, { radius: 96 }) +
      feet(pose, webbedFoot('#FF8A1F'), { x: 52, y: 362 }),
  );
}

function robin(pose) {
  const brown = '#8A6A5B';
  const breast =
    'M200 112C250 92 304 138 296 216C288 290 244 320 200 320C156 320 112 290 104 216C96 138 150 92 200 112Z';
  const beak = shadedShape(
    'M-17 -8C-8 -15 8 -15 17 -8C13 6 6 16 0 20C-6 16 -13 6 -17 -8Z',
    '#FFB02E',
    {
      shade: 0.25,
    },
  );
  const tail = shadedShape('M0 0C20 -8 46 -8 64 6C50 20 22 26 0 18Z', darken(brown, 0.15));
  // The breast slides with the head, by 7.5 at headTurn 0.25, and the clip to ROUND stops it from
  // leaving the body.
  return applyPose(
    pose,
    transform(tail, { x: 296, y: 312, rotation: -18 }) +
      feet(pose, webbedFoot('#F08A3C'), { x: 40 }) +
      body(ROUND, brown, '#5C3F52', 0.25) +
      clip(ROUND, transform(body(breast, '#FF5A3C', '#D5304A'), { x: pose.headTurn * 30, y: 0 })) +
      withBlur(`<ellipse cx="200" cy="346" rx="66" ry="30" fill="#FFF1E2" opacity="0.9"/>`, 8) +
      arms(pose, darken(brown, 0.08), { x: 112, y: 214, length: 52, width: 25, rest: 10 }) +
      cheeks(pose, 66, 166, '#FFB199') +
      eyes(pose, 46, 136) +
      onHead(pose, 0, 160, beak),
  );
}

function panda(pose) {
  const fur = '#FBF8FF';
  const dark = '#3D3650';
  // Drawn upright and then tilted 28° to either side. The patches must come before the eyes, which
  // lie on top of them.
  const patch = side =>
    transform(ball(0, 0, 27, dark, 33, { light: 0.12 }), { rotation: side * 28 });
  const ear = x => ball(x, 70, 35, dark, 35, { light: 0.2 });
  const muzzle =
    ball(0, 4, 30, '#FFFFFF', 22, { shade: 0.1 }) +
    ball(0, -8, 12, INK, 8.5) +
    transform(smile(11), { y: 5 });
  return applyPose(
    pose,
    ear(118 + pose.headTurn * 8) +
      ear(282 + pose.headTurn * 8) +
      feet(pose, paw(dark, 40, 22)) +
      body(ROUND, fur, '#BDB0DC') +
      clip(
        ROUND,
        withBlur(
          `<path d="M60 214C130 246 270 246 340 214V262C270 292 130 292 60 262Z" fill="${dark}"/>`,
          2,
        ),
      ) +
      arms(pose, dark, { x: 114, y: 222, length: 48, width: 25 }) +
      [-1, 1].map(side => onHead(pose, side * 45, 140, patch(side))).join('') +
      cheeks(pose, 74, 176, '#FFA7B8') +
      eyesWithWhiteRings(pose, 43, 138) +
      onHead(pose, 0, 172, muzzle),
  );
}

/** A white ring makes eyes visible on dark fur. */
function eyesWithWhiteRings(pose, x, y) {
  // Disappears at the same threshold at which `eye` switches to a lid. When open, it shows about
  // 4.5 units around the eye, which is drawn at 0.86.
  const ring =
    pose.blink > 0.82 ? '' : `<ellipse rx="17" ry="${21 * (1 - pose.blink)}" fill="${WHITE}"/>`;
  // Used in place of the lid from `eye`, whose INK colour would hardly show on the patch.
  const lid = line('M-13 0Q0 10 13 0', WHITE, 5);
  return [-x, x]
    .map(side => onHead(pose, side, y, ring ? ring + eye(pose.blink, 0.86) : lid))
    .join('');
}

function cat(pose) {
  const ginger = '#FF9E45';
  // Drawn for the left side and mirrored for the right.
  const ear = side =>
    transform(
      shadedShape('M-34 34C-36 0 -28 -34 -14 -42C6 -34 32 -8 38 26Z', ginger) +
        shadedShape('M-20 26C-22 4 -17 -16 -10 -22C2 -14 16 2 20 22Z', '#FFC2B0'),
      { x: 200 + side * 68 + pose.headTurn * 12, y: 70, scaleX: side < 0 ? 1 : -1, scaleY: 1 },
    );
  const stripe = (x, y, rotation, length = 17) =>
    onHead(pose, x, y, transform(line(`M0 ${-length}V${length}`, '#D9641F', 10), { rotation }));
  // Multiplying y by 1.9 at the outer end spreads the whiskers: -7 becomes -13.3 and 6 becomes
  // 11.4.
  const whisker = side =>
    [-7, 6].map(y => line(`M${side * 34} ${y}L${side * 66} ${y * 1.9}`, '#FFF3E0', 3.5)).join('');
  const muzzle =
    ball(0, 8, 34, '#FFF3E3', 23, { shade: 0.12 }) +
    shadedShape('M-10 -7C-4 -11 4 -11 10 -7C8 0 3 5 0 6C-3 5 -8 0 -10 -7Z', '#F2607A') +
    transform(smile(12), { y: 10 }) +
    whisker(-1) +
    whisker(1);
  // The second stroke has the same width and end point as the first, so it recolours just the tip
  // of the tail.
  const tail =
    line('M290 338C352 338 362 286 336 250', '#F08A33', 27) +
    line('M343 266C342 260 340 255 336 250', '#FFF0DC', 27);
  return applyPose(
    pose,
    tail +
      ear(-1) +
      ear(1) +
      feet(pose, paw('#FFF0DC', 35, 19)) +
      body(ROUND, ginger, '#E05E3A') +
      withBlur(
        `<ellipse cx="${200 + pose.headTurn * 26}" cy="300" rx="66" ry="60" fill="#FFF0DC" opacity="0.95"/>`,
        7,
      ) +
      arms(pose, '#FF9540', { length: 46, width: 22 }) +
      stripe(0, 76, 0) +
      stripe(-27, 80, 10, 12) +
      stripe(27, 80, -10, 12) +
      cheeks(pose, 70, 170, '#FF6F61') +
      eyes(pose, 45, 136) +
      onHead(pose, 0, 170, muzzle),
  );
}

function penguin(pose) {
  const navy = '#3F5BA9';
  const face =
    'M200 122C224 84 290 92 290 156C290 190 276 206 280 250C284 316 252 356 200 356C148 356 116 316 120 250C124 206 110 190 110 156C110 92 176 84 200 122Z';
  const beak = shadedShape(
    'M-21 -6C-10 -15 10 -15 21 -6C15 8 7 15 0 17C-7 15 -15 8 -21 -6Z',
    '#FFA726',
    { shade: 0.25 },
  );
  const { url, def } = radial([
    [0, '#FFFFFF'],
    [0.6, '#F7F6FF'],
    [1, '#C6CBF0'],
  ]);
  const scarf =
    shadedShape(
      'M98 214C150 240 250 240 302 214C310 222 310 238 302 246C250 272 150 272 98 246C90 238 90 222 98 214Z',
      '#FF5A4F',
    ) +
    shadedShape(
      'M252 246C266 244 282 240 286 238C294 264 296 290 290 312C280 318 266 318 258 314C260 290 258 268 252 246Z',
      '#F04A45',
    );
  // The scarf follows the arms so that it covers their tops. It does not turn with the head, while
  // the face slides inside the clip.
  return applyPose(
    pose,
    feet(pose, webbedFoot('#FFA726'), { x: 44 }) +
      body(ROUND, navy, '#2A2C6B', 0.25) +
      clip(ROUND, transform(`${def}<path d="${face}" fill="${url}"/>`, { x: pose.headTurn * 34 })) +
      arms(pose, '#36509C', { x: 114, y: 232, length: 52, width: 20, rest: 16 }) +
      scarf +
      cheeks(pose, 62, 172, '#FF9FB0') +
      eyes(pose, 41, 146) +
      onHead(pose, 0, 172, beak),
  );
}

function capybara(pose) {
  const tan = '#B98259';
  const shape = outline('0,62 56,66 88,96 96,150 104,206 130,276 118,342 60,370 0,374');
  const ear = side =>
    transform(ball(0, 0, 19, '#9A6645', 17) + ball(0, 3, 10, '#E7A98A', 8), {
      x: 200 + side * 74 + pose.headTurn * 12,
      y: 82,
    });
  // Placed with a radius of 120, so it moves farther than the eyes when the head turns: about 30
  // instead of 26 for the middle at 0.25.
  const muzzle =
    shadedShape(
      'M-50 -2C-50 -30 -28 -42 0 -42C28 -42 50 -30 50 -2C50 26 30 40 0 40C-30 40 -50 26 -50 -2Z',
      '#A36C48',
      { light: 0.3 },
    ) +
    `<ellipse cx="-17" cy="-20" rx="7" ry="5" fill="${INK}"/><ellipse cx="17" cy="-20" rx="7" ry="5" fill="${INK}"/>` +
    transform(smile(13), { y: 9 });
  // Placed without `onHead`, so it ignores the nod and shifts by just 8 per radian. Its lower
  // edge, 42 + 27 = 69, overlaps the top of the head at 62.
  const tangerine =
    ball(0, 0, 31, '#FF9A1F', 27, { shade: 0.2 }) +
    shadedShape('M0 -25C6 -42 26 -46 38 -38C34 -26 16 -20 0 -25Z', '#5DB74A');
  return applyPose(
    pose,
    ear(-1) +
      ear(1) +
      feet(pose, paw('#7F5238', 36, 18)) +
      body(shape, tan, '#7B4A45', 0.34) +
      withBlur(`<ellipse cx="200" cy="312" rx="66" ry="48" fill="#DDB08A" opacity="0.8"/>`, 9) +
      arms(pose, '#AD7650', { x: 110, y: 232, length: 46, width: 22 }) +
      cheeks(pose, 78, 172, '#F08A6C') +
      eyes(pose, 58, 126, 0.88) +
      onHead(pose, 0, 176, muzzle, { radius: 120 }) +
      transform(tangerine, { x: 200 + pose.headTurn * 8, y: 42 }),
  );
}

function blob(pose) {
  const mint = '#4FD1B5';
  const shape = outline(
    '0,58 36,66 68,92 96,136 118,196 140,270 152,336 110,366 62,356 28,370 0,364',
  );
  const sprout =
    line('M0 12C-2 -6 0 -16 2 -26', '#2E9C7D', 8) +
    shadedShape('M2 -24C4 -44 26 -54 44 -46C40 -28 20 -16 2 -24Z', '#8ADB5C') +
    shadedShape('M2 -24C-4 -40 -24 -46 -38 -36C-32 -22 -14 -16 2 -24Z', '#6CCB55');
  const bubble = (x, y, r) =>
    `<circle cx="${x}" cy="${y}" r="${r}" fill="${WHITE}" opacity="0.35"/>`;
  const mouth = `<path d="M-17 -4C-8 0 8 0 17 -4C16 14 8 20 0 20C-8 20 -16 14 -17 -4Z" fill="#7A2E4E"/><path d="M-9 13C-4 8 4 8 9 13C6 18 3 20 0 20C-3 20 -6 18 -9 13Z" fill="#FF8FA3"/>`;
  // There are no arms or feet here, so `flap` and `kick` change nothing. The bubbles belong to the
  // body and stay in place when the head turns.
  return applyPose(
    pose,
    transform(sprout, { x: 200, y: 62, rotation: pose.headTurn * 16 }) +
      body(shape, mint, '#3F7FC9') +
      bubble(130, 300, 11) +
      bubble(154, 328, 6) +
      bubble(282, 288, 8) +
      bubble(268, 318, 5) +
      cheeks(pose, 74, 208, '#FF9DB8') +
      eyes(pose, 45, 174, 1.08) +
      onHead(pose, 0, 212, mouth),
  );
}

/**
 * The keys are the names callers pass to `mascot`; an unknown one throws.
 */
export const MASCOTS = {
  zavevi: duck,
  robbin: robin,
  bamboo: panda,
  whisky: cat,
  kurwin: penguin,
  cappy: capybara,
  blobbo: blob,
};

/**
 * Fields missing from the pose come from REST, so { flap: 0.35 } is enough. A field set to
 * undefined would override the default and turn coordinates into NaN.
 */
export const mascot = (name, pose) => MASCOTS[name]({ ...REST, ...pose });

/**
 * Kept apart from the mascot so that it stays on the ground during a hop. It shrinks and fades
 * with height: a hop of 50 gives radii of 82 and 10 and an opacity of 0.2, and at 150 it is
 * invisible.
 */
export const groundShadow = ({ hop = 0, kick = 0 } = {}) =>
  withBlur(
    `<ellipse cx="${200 + kick * 10}" cy="378" rx="${112 - hop * 0.6}" ry="${13 - hop * 0.06}" fill="${mix(PLUM, '#8A5A2B', 0.3)}" opacity="${0.3 - hop * 0.002}"/>`,
    7,
  );
