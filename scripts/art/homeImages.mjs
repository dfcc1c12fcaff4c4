/** Images for home, meals, meal plan, water and streaks. */

import { plate } from './food.mjs';
import { lettering } from './lettering.mjs';
import { groundShadow, mascot } from './mascots.mjs';
import {
  WHITE,
  ball,
  withBlur,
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
  CHECK,
  CROSS,
  HEART,
  addImage,
  badge,
  mascotWithShadow,
  dish,
  gradientHeart,
  heartTile,
  sparkle,
  emojiOnGround,
  star,
  emojiWithShadow,
} from './sharedShapes.mjs';

// Home

addImage('home/star.webp', [48, 48], 96, star(24, 25, 21));
// The last stop has opacity 0, so the sky fades out and whatever lies behind the picture shows
// through.
addImage(
  'home/sky.webp',
  [402, 484],
  402,
  gradientBackground(
    [
      [0, '#BFE3F7'],
      [0.45, '#DDF0F6', 0.9],
      [1, '#ECF4F8', 0],
    ],
    [402, 484],
  ),
  glow(306, 150, 190, '#FFF1C4', 0.95),
  glow(70, 60, 170, WHITE, 0.6),
);
// The files are numbered from 1 in list order, so moving a pair changes which picture
// home/empty1.webp to home/empty5.webp show.
[
  ['green-salad', 'avocado'],
  ['pancakes', 'blueberries'],
  ['steaming-bowl', 'broccoli'],
  ['sandwich', 'tomato'],
  ['cooking', 'egg'],
].forEach(([main, side], i) =>
  addImage(
    `home/empty${i + 1}.webp`,
    [162, 162],
    243,
    emojiOnGround(main, 76, 84, 126) +
      emojiOnGround(side, 130, 122, 54, 8) +
      sparkle(138, 30, 10) +
      sparkle(20, 32, 7),
  ),
);
// Later shapes cover earlier ones: the watermelon, bread and strawberry stand behind the mascot,
// the salad, egg and apple in front. The 1143 is three times the width of 381.
addImage(
  'home/firstMeal.webp',
  [381, 143],
  1143,
  glow(190, 71, 71, '#FFE9A8', 0.9),
  emojiOnGround('watermelon', 34, 100, 68, -10),
  emojiOnGround('bread', 92, 96, 76),
  emojiOnGround('strawberry', 132, 118, 40, -6),
  mascotWithShadow('zavevi', 191, 140, 134, { flap: 0.5, blink: 1 }),
  emojiOnGround('green-salad', 292, 92, 80),
  emojiOnGround('egg', 250, 116, 42, 8),
  emojiOnGround('red-apple', 348, 104, 60, 6),
  sparkle(118, 30, 9),
  sparkle(262, 24, 11),
  sparkle(300, 42, 6),
  sparkle(76, 44, 6),
);
addImage(
  'home/planPromo.webp',
  [128, 134],
  384,
  dish('mn_burrito_bowl', 68, 74, 106),
  emojiWithShadow('spiral-calendar', 32, 34, 48, -12),
  emojiWithShadow('avocado', 106, 112, 32, 14),
  sparkle(112, 16, 8),
);
addImage('home/dayComplete.webp', [96, 96], 138, badge('#59B74F', CHECK));
/**
 * Both health pictures go through the same placement, so their tiles line up and differ just in
 * the heart.
 */
const tile = heart => transform(heartTile(heart), { x: 6, y: 2, scale: 0.92 });
addImage('home/appleHealth.webp', [144, 144], 216, tile(shadedShape(HEART, '#FF4D77')));
addImage('home/healthConnect.webp', [144, 144], 216, tile(gradientHeart()));

// Meals

addImage(
  'meal/apple.webp',
  [168, 168],
  168,
  gradientBackground(['#FFF1DD', '#FFD3BF'], [168, 168], { x2: 1 }),
  glow(67.2, 57.12, 84),
  emojiOnGround('red-apple', 84, 84, 97.44),
);
addImage('meal/appleLarge.webp', [200, 200], 600, emojiOnGround('red-apple', 100, 88, 164));
// The two strokes beside the microphone come from one formula. For r = 16 the curve runs from
// (178.8, 68) to (196, 93.2), for r = 27 from (176.6, 57) to (201.5, 95.4), so the larger one lies
// outside the smaller.
addImage(
  'meal/voice.webp',
  [208, 208],
  312,
  glow(104, 104, 104, '#FFE3B0'),
  mascotWithShadow('zavevi', 88, 196, 168, { headTurn: 0.25 }),
  emojiWithShadow('studio-microphone', 170, 138, 78, 10),
  ...[16, 27].map(r =>
    line(
      `M${182 - r * 0.2} ${84 - r}Q${186 + r * 0.7} ${84 - r * 0.6} ${188 + r * 0.5} ${90 + r * 0.2}`,
      '#FF9900',
      5,
      'opacity="0.8"',
    ),
  ),
);
addImage(
  'meal/pointer.webp',
  [208, 208],
  312,
  glow(104, 104, 104, '#FFE3B0') + emojiWithShadow('index-pointing-up', 104, 106, 150),
);
// Unequal scales flatten the plate as if seen from the side. The shadow is applied after them, so
// its offset and blur are not flattened too.
addImage(
  'meal/noFavorites.webp',
  [320, 260],
  640,
  glow(160, 130, 128, '#FFE9C0'),
  mascotWithShadow('zavevi', 160, 224, 196, { headTurn: -0.08, nod: 4 }),
  withShadow(transform(plate(), { x: 88, y: 190, scaleX: 0.28, scaleY: 0.1 }), { y: 4, blur: 5 }),
  emojiOnGround('fork-and-knife', 62, 186, 54, -8),
  emojiOnGround('red-heart', 262, 176, 48, 10),
  sparkle(74, 66, 11),
  sparkle(252, 58, 8),
);

/**
 * Frames content drawn for a 256 × 256 box like a camera view. The dimming rectangle lies over the
 * content but under the corner marks, which therefore stay fully white. A dim of 0 adds no
 * rectangle.
 */
function snapshot(content, dim = 0) {
  // Four separate corner marks, each 24 units from the edges (256 - 24 = 232) and rounded by 16.
  const corner =
    'M24 62V40Q24 24 40 24H62M194 24H216Q232 24 232 40V62M232 194V216Q232 232 216 232H194M62 232H40Q24 232 24 216V194';
  return clip(
    roundedPath(256, 256, 28),
    `${gradientBackground(['#D9B48C', '#B98A63'], [256, 256], { x2: 1 })}${content}${dim ? `<rect width="256" height="256" fill="#201830" opacity="${dim}"/>` : ''}` +
      line(corner, WHITE, 7),
  );
}
addImage(
  'meal/goodExample.webp',
  [256, 256],
  480,
  snapshot(dish('mn_salmon_broccoli', 128, 130, 196)),
);
// The same dish as in the good example, but larger, blurred and moved towards the lower right,
// where the frame cuts it off. Blur is applied to the dish alone, so the corner marks stay sharp.
addImage(
  'meal/badExample.webp',
  [256, 256],
  480,
  snapshot(withBlur(dish('mn_salmon_broccoli', 222, 214, 236), 4), 0.36),
);
addImage('meal/goodBadge.webp', [96, 96], 120, badge('#59B74F', CHECK));
addImage('meal/badBadge.webp', [96, 96], 120, badge('#EB482F', CROSS));
// The key becomes the file name and the value selects the emoji. They differ for cheese, whose
// emoji is called cheese-wedge.
for (const [key, name] of Object.entries({
  avocado: 'avocado',
  broccoli: 'broccoli',
  carrot: 'carrot',
  cheese: 'cheese-wedge',
  egg: 'egg',
  lemon: 'lemon',
  strawberry: 'strawberry',
  tomato: 'tomato',
})) {
  addImage(`foods/${key}.webp`, [64, 64], 168, emojiWithShadow(name, 32, 31, 54));
}

// Meal plan

addImage(
  'plan/hero.webp',
  [422, 244],
  1266,
  (() => {
    // Used as a mask: white at opacity 1 shows the scene and at opacity 0 hides it. The scene is
    // fully visible for the first half and gone from 0.88 onwards.
    const fade = linear([
      [0, WHITE, 1],
      [0.5, WHITE, 1],
      [0.88, WHITE, 0],
    ]);
    // Joined into one string so that the background and the food sit in one masked group and fade
    // together.
    const scene = [
      gradientBackground(['#CFEAD2', '#FFE9C9'], [422, 244], { x2: 1 }),
      dish('mn_halloumi_salad', 214, 42, 190),
      dish('bf_oatmeal_berries', 44, 66, 148),
      dish('mn_salmon_broccoli', 384, 62, 156),
      emojiWithShadow('lemon', 124, 136, 34, 20),
      emojiWithShadow('cherries', 300, 142, 36, -8),
      emojiWithShadow('herb', 112, 20, 40, 30),
    ].join('');
    return `${fade.def}<mask id="fade"><rect width="422" height="244" fill="${fade.url}"/></mask><g mask="url(#fade)">${scene}</g>`;
  })(),
);

// Water

addImage(
  'water/glass.webp',
  [112, 112],
  168,
  gradientBackground(['#E3F0FF', '#B9D6FF'], [112, 112]) + glassOfWater(),
);
/**
 * Must stay a function declaration: the call above runs before this line is reached, which works
 * through hoisting and would throw with a const arrow function.
 */
function glassOfWater() {
  const water = linear(['#8FD0FF', '#3E8BF5']);
  // The water path below stays just inside this outline. At y = 44 the glass spans 34 to 78 and
  // the water 35.5 to 77, and the water ends at 91 where the glass ends at 95.
  const glass = 'M32 22H80L74 88Q73 95 66 95H46Q39 95 38 88Z';
  return (
    withShadow(`<path d="${glass}" fill="${WHITE}" opacity="0.75"/>`, {
      y: 4,
      blur: 5,
      opacity: 0.25,
      color: '#2B4C9A',
    }) +
    `${water.def}<path d="M35.500 44Q46 38 56 44T77 44L72.500 86Q72 91 66 91H46Q40 91 39.500 86Z" fill="${water.url}"/>` +
    line('M40 30L44 84', WHITE, 4, 'opacity="0.75"') +
    `<circle cx="60" cy="62" r="3" fill="${WHITE}" opacity="0.7"/><circle cx="66" cy="74" r="2" fill="${WHITE}" opacity="0.7"/>`
  );
}

// Streaks

const rays = (x, y, length, color, opacity, count = 16) =>
  Array.from({ length: count }, (_, i) => {
    // A ray fills the first half of its step and leaves the second half open. With 16 rays a step
    // is 22.5°, so rays and gaps are both 11.25° wide.
    const [a, b] = [i, i + 0.5].map(k => (k * 2 * Math.PI) / count);
    return `<path d="M${x} ${y}L${x + Math.cos(a) * length} ${y + Math.sin(a) * length}L${x + Math.cos(b) * length} ${y + Math.sin(b) * length}Z" fill="${color}" opacity="${opacity}"/>`;
  }).join('');

/**
 * Draws on a 314 × 166 picture, centred on x = 157. The metal colour also gives the glow, leaves,
 * rims and the shade under the text, so a new medal needs just two colours.
 */
function medal(metal, ribbon, text) {
  const disc = (r, color, shading) => ball(157, 80, r, color, r, shading);
  const laurel = side =>
    Array.from({ length: 7 }, (_, i) => {
      // Angles run from 74° to -52°. As y points down, the first leaf sits near the bottom at
      // about (182, 153) and the last near the top at about (214, 27).
      const rotation = 74 - i * 21;
      const a = (rotation * Math.PI) / 180;
      const leaf = shadedShape('M0 6C-10 -4 -9 -22 0 -30C9 -22 10 -4 0 6Z', metal);
      // The inner transform sets the leaf on an ellipse of 92 × 72 and shrinks it from 1.05 to
      // 0.75 along the branch. The outer one moves the branch to the medal and, with side -1,
      // mirrors it.
      return transform(
        transform(leaf, {
          x: Math.cos(a) * 92,
          y: Math.sin(a) * 72,
          rotation: rotation + 16,
          scale: 1.05 - i * 0.05,
        }),
        { x: 157, y: 84, scaleX: side, scaleY: 1 },
      );
    }).join('');
  // Order matters: the discs cover the upper ends of the ribbon and the inner parts of the laurel.
  // The radii 66, 54 and 51 leave rims of 12 and 3 units.
  return [
    glow(157, 83, 83, lighten(metal, 0.5), 0.9),
    laurel(1),
    laurel(-1),
    withShadow(
      shadedShape('M118 122L96 156L120 150L130 160L148 130Z', ribbon) +
        shadedShape('M196 122L218 156L194 150L184 160L166 130Z', ribbon),
      { y: 2, blur: 2 },
    ),
    withShadow(disc(66, metal, { shade: 0.35 }), { y: 6, blur: 6, opacity: 0.35 }),
    disc(54, darken(metal, 0.1), { light: 0.1 }),
    disc(51, lighten(metal, 0.3)),
    `<path d="${lettering(text, 157, 82, 74)}" fill="${darken(metal, 0.5)}" opacity="0.35" transform="translate(0 3)"/><path d="${lettering(text, 157, 80, 74)}" fill="${WHITE}"/>`,
    star(157, 22, 13),
    sparkle(40, 30, 9, lighten(metal, 0.2)),
    sparkle(268, 26, 8, lighten(metal, 0.2)),
  ].join('');
}
addImage('streak/goldDaySeven.webp', [314, 166], 942, medal('#FFC02E', '#EE4A3A', '7'));
addImage('streak/silverDayOne.webp', [314, 166], 942, medal('#B9C3D6', '#4C85FF', '1'));
/**
 * The rays must reach past the farthest corner, or their ends would show. From (195, 150) that
 * corner is about 395 away, well below 560.
 */
const dawn = (top, bottom, ray) =>
  gradientBackground([top, bottom], [390, 494]) +
  rays(195, 150, 560, ray, 0.32) +
  glow(195, 150, 210, WHITE, 0.9);
addImage('streak/backgroundDaySeven.webp', [390, 494], 390, dawn('#FFF0C2', '#FFFFFF', '#FFE294'));
addImage('streak/backgroundDayOne.webp', [390, 494], 390, dawn('#E3EAF6', '#FFFFFF', '#CBD8EE'));
addImage(
  'streak/rays.webp',
  [390, 844],
  390,
  rays(195, 330, 900, WHITE, 0.09, 18) + glow(195, 330, 260, WHITE, 0.35),
);
/**
 * The left pile is mirrored within its width of 100, so the star at x = 66 lands at 34. Mirroring
 * also reverses angles, and multiplying them by side cancels this: the first star leans by -14° in
 * both piles.
 */
const starPile = (colors, side) =>
  transform(
    star(66, 44, 30, -14 * side, colors[0]) +
      star(30, 104, 21, 18 * side, colors[1]) +
      star(74, 148, 15, -10 * side, colors[0]),
    side > 0 ? {} : { x: 100, scaleX: -1, scaleY: 1 },
  );
for (const [name, colors] of [
  ['stars', ['#FFC428', '#FFD767']],
  ['whiteStars', [WHITE, WHITE]],
]) {
  addImage(`streak/${name}Right.webp`, [100, 190], 200, starPile(colors, 1));
  addImage(`streak/${name}Left.webp`, [100, 190], 200, starPile(colors, -1));
}
/**
 * The root of the ear is at the origin, so it turns about the point where it meets the head. The
 * sign of side sends the ears outwards, 14° each way.
 */
const bunnyEar = side =>
  transform(
    shadedShape('M-17 10C-30 -30 -24 -92 -4 -96C18 -94 24 -34 16 10Z', '#FFF6F2') +
      shadedShape('M-9 4C-17 -28 -13 -74 -3 -78C9 -74 12 -28 8 4Z', '#FFB3C4'),
    { x: 200 + side * 34, y: 64, rotation: side * 14 },
  );
// The ears come before the mascot so that its head covers their roots. At 0.64 the box of 400
// becomes 256 wide, and x = 22 centres it in 300. The ears rise to about -30 in that box, which y
// = 36 brings back into the picture at about 17.
addImage(
  'streak/bunny.webp',
  [300, 300],
  450,
  transform(groundShadow() + bunnyEar(-1) + bunnyEar(1) + mascot('zavevi', { flap: 0.35 }), {
    x: 22,
    y: 36,
    scale: 0.64,
  }),
);
// The sides run out level at the bottom edge, so the pointer joins a white box beneath it without
// a corner.
addImage(
  'streak/tooltip.webp',
  [32, 16],
  64,
  '<path d="M0 16C8 16 10 3 16 3S24 16 32 16Z" fill="#FFFFFF"/>',
);
