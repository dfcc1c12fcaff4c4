/** A person on a mat, posed by joints, in a box of 300 × 300. */

import { ball, line, lighten, transform, points, darken, withShadow, shadedShape } from './svg.mjs';

const COLOR_VARIANTS = [
  { skin: '#F6B58A', hair: '#5A3448', top: '#FF7F6B', legs: '#5B6CC9' },
  { skin: '#C98A5E', hair: '#2E2233', top: '#FFC13D', legs: '#2F9C8C' },
];

/**
 * Joints by pose: head, shoulder and hip; elbow and hand of the far and the near arm; knee and foot
 * of the far and the near leg. These poses have images in app/assets/yoga/poses.
 */
export const POSES = {
  arch: {
    body: '206,92 176,118 140,178',
    arms: ['206,160 202,214', '196,170 190,222'],
    legs: ['128,246 196,254', '136,248 206,256'],
  },
  bend: {
    body: '108,214 122,172 162,116',
    arms: ['112,206 92,246', '122,212 104,250'],
    legs: ['172,188 170,258', '158,190 154,260'],
  },
  boat: {
    body: '74,127 94,171 138,241',
    arms: ['134,183 176,183', '130,193 170,197'],
    legs: ['196,191 250,147', '200,199 256,157'],
  },
  bridge: {
    body: '46,238 84,242 158,188',
    arms: ['118,250 150,254', '112,252 144,256'],
    legs: ['220,178 222,250', '214,184 212,254'],
  },
  cobra: {
    body: '76,132 98,176 170,238',
    arms: ['100,214 94,248', '90,214 82,250'],
    legs: ['222,248 276,248', '222,250 272,254'],
  },
  warrior: {
    body: '146,66 148,108 150,180',
    arms: ['100,108 50,106', '198,108 250,106'],
    legs: ['212,218 262,254', '88,196 84,256'],
  },
  dogLifted: {
    body: '92,208 104,168 152,98',
    arms: ['78,206 50,246', '84,212 58,252'],
    legs: ['192,172 220,250', '206,64 252,28'],
  },
  fold: {
    body: '194,180 158,190 92,230',
    arms: ['206,212 246,222', '200,218 240,230'],
    legs: ['172,236 254,236', '168,242 250,246'],
  },
  fourPoints: {
    body: '58,158 96,172 188,172',
    arms: ['100,208 98,248', '92,210 90,252'],
    legs: ['196,246 252,250', '188,248 244,256'],
  },
  hug: {
    body: '52,232 92,238 162,244',
    arms: ['118,196 152,184', '122,204 158,194'],
    legs: ['134,176 196,190', '142,182 204,200'],
  },
  lie: {
    body: '42,240 82,244 162,246',
    arms: ['110,258 146,258', '106,260 142,262'],
    legs: ['214,246 270,244', '212,252 266,254'],
  },
  lotus: {
    body: '150,96 150,142 150,218',
    arms: ['102,184 80,222', '198,184 220,222'],
    legs: ['72,238 168,250', '228,238 132,252'],
  },
  lunge: {
    body: '146,70 146,112 148,184',
    arms: ['126,66 134,24', '168,66 158,24'],
    legs: ['210,232 262,252', '84,196 80,258'],
  },
  plank: {
    body: '52,150 92,172 170,192',
    arms: ['94,210 94,248', '86,210 84,252'],
    legs: ['222,216 272,242', '218,222 266,250'],
  },
  plow: {
    body: '106,240 144,238 180,152',
    arms: ['188,250 232,252', '184,254 226,256'],
    legs: ['116,152 54,210', '120,160 60,220'],
  },
  sideAngle: {
    body: '82,100 114,134 162,182',
    arms: ['72,82 32,52', '96,168 96,206'],
    legs: ['214,220 264,254', '92,196 88,256'],
  },
  tree: {
    body: '150,70 150,110 150,172',
    arms: ['116,66 144,22', '184,66 156,22'],
    legs: ['206,188 162,214', '150,216 150,260'],
  },
};

export const parseJoints = ({ body, arms, legs }) => [
  ...points(body),
  ...[...arms, ...legs].map(points),
];

function limb(points, color, weight) {
  const d = `M${points.map(([x, y]) => `${x} ${y}`).join('L')}`;
  return (
    line(d, darken(color, 0.14), weight) +
    line(d, color, weight * 0.82, 'transform="translate(-1 -1.500)"') +
    line(
      d,
      lighten(color, 0.45),
      weight * 0.3,
      `opacity="0.28" transform="translate(${-weight * 0.16} ${-weight * 0.2})"`,
    )
  );
}

/** A person without ground and shadow. */
export function person([head, shoulder, hip, farArm, nearArm, farLeg, nearLeg], colorVariant = 0) {
  const { skin, hair, top, legs } = COLOR_VARIANTS[colorVariant];
  const arm = (joints, color) => limb([shoulder, ...joints], color, 16);
  const leg = ([knee, foot], color) =>
    limb([knee, foot], color, 19) +
    limb([hip, knee], color, 26) +
    ball(foot[0], foot[1], 10.5, skin, 9);
  const [dx, dy] = [head[0] - shoulder[0], head[1] - shoulder[1]];
  const length = Math.hypot(dx, dy);
  const bun = [head[0] + (dx / length) * 22 + 4, head[1] + (dy / length) * 22];
  return [
    arm(farArm, darken(skin, 0.1)),
    leg(farLeg, darken(legs, 0.16)),
    limb([shoulder, head], skin, 14),
    limb([shoulder, [(shoulder[0] + hip[0]) / 2, (shoulder[1] + hip[1]) / 2], hip], top, 37),
    leg(nearLeg, legs),
    ball(bun[0], bun[1], 10, hair),
    ball(head[0], head[1], 23, hair),
    ball(head[0] - 2, head[1] + 3, 19, skin, 19, { light: 0.3, shade: 0.12 }),
    arm(nearArm, skin),
  ].join('');
}

export const mat = color =>
  withShadow(
    shadedShape('M26 258H274Q290 258 290 267T274 276H26Q10 276 10 267T26 258Z', color, {
      shade: 0.2,
    }),
    { y: 4, blur: 5 },
  );

export const yogi = (pose, { colorVariant = 0, mat: color = '#B9A7F0' } = {}) =>
  mat(color) +
  withShadow(transform(person(parseJoints(POSES[pose]), colorVariant), { y: -2 }), {
    y: 3,
    blur: 3,
    opacity: 0.22,
  });

/** Pose, background colours and mat colour of each course. */
export const COURSES = {
  agilityAndLightness: ['dogLifted', ['#FFE3D3', '#FFB69C'], '#FF8F73'],
  toneAndBalance: ['tree', ['#E2F4FF', '#A8D4F7'], '#6FB2E8'],
  warmUp: ['arch', ['#FFF0C9', '#FFD27A'], '#F2B33D'],
  uddiyanaBandha: ['lotus', ['#E9E2FF', '#BFB0F4'], '#9A86E6'],
  strengthAndFlexibility: ['sideAngle', ['#DFF6E2', '#9FDBAE'], '#63BD80'],
  balanceAndEndurance: ['warrior', ['#FFE0EA', '#F8AFC6'], '#EB7FA3'],
};
