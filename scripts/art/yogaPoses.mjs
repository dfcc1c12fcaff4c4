/** Additional poses of the yoga videos, and transitions between them. */

import { POSES, parseJoints } from './yogaFigure.mjs';

const STANDING = ['154,214 156,258', '146,214 144,260'];
const KNEES_BENT = ['206,200 226,254', '200,202 216,258'];

const ALL_POSES = {
  ...POSES,
  dog: {
    body: '92,208 104,168 152,92',
    arms: ['78,206 50,246', '84,212 58,252'],
    legs: ['198,166 230,244', '192,172 220,250'],
  },
  stand: {
    body: '150,66 150,106 150,170',
    arms: ['172,148 174,190', '128,148 126,190'],
    legs: STANDING,
  },
  reach: {
    body: '150,66 150,106 150,170',
    arms: ['136,64 142,24', '164,64 158,24'],
    legs: STANDING,
  },
  backbend: {
    body: '176,70 166,108 146,172',
    arms: ['186,74 218,50', '180,68 210,40'],
    legs: STANDING,
  },
  halfLift: {
    body: '86,126 112,134 166,158',
    arms: ['122,176 134,212', '114,178 126,214'],
    legs: ['168,210 166,258', '160,210 156,260'],
  },
  sideBend: {
    body: '110,82 124,116 152,172',
    arms: ['96,84 62,62', '112,70 78,42'],
    legs: STANDING,
  },
  openTree: {
    body: '150,70 150,110 150,172',
    arms: ['106,96 66,72', '194,96 234,72'],
    legs: POSES.tree.legs,
  },
  squat: {
    body: '150,104 150,144 150,206',
    arms: ['106,134 96,94', '194,134 204,94'],
    legs: ['88,204 84,258', '212,204 216,258'],
  },
  child: {
    body: '82,236 114,224 186,220',
    arms: ['82,254 44,256', '76,256 36,258'],
    legs: ['142,248 214,252', '136,250 208,256'],
  },
  cat: {
    ...POSES.fourPoints,
    body: '62,200 98,176 186,172',
  },
  pointer: {
    body: '60,150 96,172 184,172',
    arms: ['60,178 22,168', '92,210 90,252'],
    legs: ['196,246 252,250', '228,168 276,158'],
  },
  kneel: {
    body: '150,88 148,128 146,190',
    arms: ['170,168 172,210', '126,168 124,210'],
    legs: ['140,246 202,254', '146,248 210,256'],
  },
  cobraKnees: {
    body: '72,140 98,172 172,208',
    arms: POSES.cobra.arms,
    legs: ['146,250 206,252', '138,250 198,256'],
  },
  plankLifted: {
    ...POSES.plank,
    legs: ['222,216 272,242', '222,186 274,172'],
  },
  locust: {
    body: '60,190 92,216 168,240',
    arms: ['134,218 174,212', '130,224 168,218'],
    legs: ['220,228 270,206', '220,236 268,216'],
  },
  prone: {
    body: '54,232 92,240 168,246',
    arms: ['60,254 24,256', '64,256 28,260'],
    legs: ['220,250 272,250', '218,254 268,256'],
  },
  lungeOpen: {
    body: '140,84 146,122 150,190',
    arms: ['190,106 228,88', '104,122 64,124'],
    legs: POSES.lunge.legs,
  },
  lungeLow: {
    body: '98,152 120,178 164,206',
    arms: ['118,216 112,250', '110,218 104,254'],
    legs: POSES.lunge.legs,
  },
  boatBent: {
    body: '86,133 102,175 138,243',
    arms: ['142,191 180,195', '138,199 174,205'],
    legs: ['186,185 228,215', '190,193 234,225'],
  },
  boatTurned: {
    body: '80,131 96,173 138,241',
    arms: ['62,195 34,227', '72,201 44,235'],
    legs: POSES.boat.legs,
  },
  sit: {
    body: '92,112 94,156 96,230',
    arms: ['120,192 148,224', '112,196 138,230'],
    legs: POSES.fold.legs,
  },
  sitReach: {
    body: '92,112 94,156 96,230',
    arms: ['87,110 100,70', '115,110 116,70'],
    legs: POSES.fold.legs,
  },
  lotusReach: {
    body: '150,96 150,142 150,218',
    arms: ['136,100 142,60', '164,100 158,60'],
    legs: POSES.lotus.legs,
  },
  lotusTurned: {
    body: '142,98 148,142 150,218',
    arms: ['184,176 208,212', '128,186 188,216'],
    legs: POSES.lotus.legs,
  },
  lotusBowed: {
    body: '124,150 138,178 150,222',
    arms: ['106,212 78,240', '176,216 150,248'],
    legs: POSES.lotus.legs,
  },
  kneesBent: {
    ...POSES.lie,
    legs: ['206,200 226,254', '200,202 216,258'],
  },
  curl: {
    body: '62,204 94,226 162,246',
    arms: ['132,206 170,194', '130,212 166,202'],
    legs: KNEES_BENT,
  },
  tabletop: {
    body: '56,152 94,174 164,184',
    arms: ['98,212 100,250', '90,212 90,254'],
    legs: ['222,186 224,252', '216,190 214,256'],
  },
  dogKnee: {
    body: '72,168 98,170 168,148',
    arms: ['98,210 94,248', '90,210 84,252'],
    legs: ['206,200 236,248', '122,190 156,214'],
  },
  scorpion: {
    ...POSES.dogLifted,
    legs: ['192,172 220,250', '204,66 188,26'],
  },
};

/** Poses seen from the front: their other side is mirrored. Other poses swap near and far limbs. */
const FRONTAL = ['tree', 'openTree', 'warrior', 'sideAngle', 'sideBend', 'lotusTurned'];

const mirrored = joints =>
  joints.map(part =>
    typeof part[0] === 'number' ? [300 - part[0], part[1]] : part.map(([x, y]) => [300 - x, y]),
  );

/** The joints of a pose. The suffix `*` selects the other side. */
export function getJoints(name) {
  const key = name.replace('*', '');
  const pose = ALL_POSES[key];
  if (!pose) throw new Error(`No pose ${key}`);
  if (key === name) return parseJoints(pose);
  const { body, arms, legs } = pose;
  const joints = parseJoints({ body, arms: arms.toReversed(), legs: legs.toReversed() });
  return FRONTAL.includes(key) ? mirrored(joints) : joints;
}

const blend = (a, b, progress) => a + (b - a) * progress;
const interpolate = ([ax, ay], [bx, by], progress) => [
  blend(ax, bx, progress),
  blend(ay, by, progress),
];
const FLOOR_Y = 232;

/** Offset of a joint from its root between poses A and B, rotated in the shorter direction. */
function rotateAround(rootA, a, rootB, b, progress) {
  const [from, to] = [
    [a, rootA],
    [b, rootB],
  ].map(([end, start]) => ({
    length: Math.hypot(end[0] - start[0], end[1] - start[1]),
    angle: Math.atan2(end[1] - start[1], end[0] - start[0]),
  }));
  const rotation = Math.atan2(Math.sin(to.angle - from.angle), Math.cos(to.angle - from.angle));
  const angle = from.angle + rotation * progress;
  const length = blend(from.length, to.length, progress);
  return [Math.cos(angle) * length, Math.sin(angle) * length];
}
const addPoints = ([ax, ay], [bx, by]) => [ax + bx, ay + by];

/** Rotates the end of a limb around its root, or moves it along the floor with a small step. */
function interpolateEnd(root, rootA, a, rootB, b, progress) {
  if (a[1] > FLOOR_Y && b[1] > FLOOR_Y) {
    const [x, y] = interpolate(a, b, progress);
    const step = Math.min(26, Math.abs(a[0] - b[0]) * 0.22);
    return [x, y - step * Math.sin(Math.PI * progress)];
  }
  const [x, y] = addPoints(root, rotateAround(rootA, a, rootB, b, progress));
  return [x, Math.min(260, y)];
}

/** The position of the middle joint relative to the line from root to end. */
function getBend(root, [middle, end]) {
  const [dx, dy] = [end[0] - root[0], end[1] - root[1]];
  const length = Math.hypot(dx, dy) || 1;
  const [mx, my] = [middle[0] - root[0], middle[1] - root[1]];
  return [(mx * dx + my * dy) / (length * length), (my * dx - mx * dy) / length];
}
function interpolateLimb(root, rootA, a, rootB, b, progress) {
  const end = interpolateEnd(root, rootA, a[1], rootB, b[1], progress);
  const [along, aside] = interpolate(getBend(rootA, a), getBend(rootB, b), progress);
  const [dx, dy] = [end[0] - root[0], end[1] - root[1]];
  const length = Math.hypot(dx, dy) || 1;
  return [
    [
      root[0] + dx * along - (dy / length) * aside,
      Math.min(250, root[1] + dy * along + (dx / length) * aside),
    ],
    end,
  ];
}

/** Joints by index: 0 head, 1 shoulder, 2 hip, 3 and 4 arms, 5 and 6 legs. */
export function interpolatePose(a, b, progress) {
  const hip = interpolate(a[2], b[2], progress);
  const shoulder = addPoints(hip, rotateAround(a[2], a[1], b[2], b[1], progress));
  const head = addPoints(shoulder, rotateAround(a[1], a[0], b[1], b[0], progress));
  return [
    head,
    shoulder,
    hip,
    ...[3, 4].map(i => interpolateLimb(shoulder, a[1], a[i], b[1], b[i], progress)),
    ...[5, 6].map(i => interpolateLimb(hip, a[2], a[i], b[2], b[i], progress)),
  ];
}

export function applyBreath(joints, lift) {
  const [head, shoulder, ...rest] = joints;
  return [[head[0], head[1] - lift * 1.2], [shoulder[0], shoulder[1] - lift], ...rest];
}
