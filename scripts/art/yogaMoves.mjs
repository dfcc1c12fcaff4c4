/** Further poses of the yoga films, and how the figure gets from one to the next. */

import { POSES } from './yogi.mjs';

const standing = {
  head: [150, 66],
  shoulder: [150, 106],
  hip: [150, 170],
  legs: [
    [
      [154, 214],
      [156, 258],
    ],
    [
      [146, 214],
      [144, 260],
    ],
  ],
};
const kneeling = {
  hip: [146, 190],
  legs: [
    [
      [140, 246],
      [202, 254],
    ],
    [
      [146, 248],
      [210, 256],
    ],
  ],
};
/** Head, shoulder, hip, far arm, near arm, far leg, near leg; as in `POSES`. */
const pose = (head, shoulder, hip, arms, legs) => [head, shoulder, hip, ...arms, ...legs];
const raised = ([x, y], dx = 0) => [
  [
    [x - 14 + dx * 0.5, y - 42],
    [x - 8 + dx, y - 82],
  ],
  [
    [x + 14 + dx * 0.5, y - 42],
    [x + 8 + dx, y - 82],
  ],
];
const hanging = ([x, y]) => [
  [
    [x + 22, y + 42],
    [x + 24, y + 84],
  ],
  [
    [x - 22, y + 42],
    [x - 24, y + 84],
  ],
];

const MORE = {
  stand: pose(standing.head, standing.shoulder, standing.hip, hanging([150, 106]), standing.legs),
  reach: pose(standing.head, standing.shoulder, standing.hip, raised([150, 106]), standing.legs),
  backbend: pose(
    [176, 70],
    [166, 108],
    [146, 172],
    [
      [
        [186, 74],
        [218, 50],
      ],
      [
        [180, 68],
        [210, 40],
      ],
    ],
    standing.legs,
  ),
  halfLift: pose(
    [86, 126],
    [112, 134],
    [166, 158],
    [
      [
        [122, 176],
        [134, 212],
      ],
      [
        [114, 178],
        [126, 214],
      ],
    ],
    [
      [
        [168, 210],
        [166, 258],
      ],
      [
        [160, 210],
        [156, 260],
      ],
    ],
  ),
  sideBend: pose(
    [110, 82],
    [124, 116],
    [152, 172],
    [
      [
        [96, 84],
        [62, 62],
      ],
      [
        [112, 70],
        [78, 42],
      ],
    ],
    standing.legs,
  ),
  openTree: pose(
    [150, 70],
    [150, 110],
    [150, 172],
    [
      [
        [106, 96],
        [66, 72],
      ],
      [
        [194, 96],
        [234, 72],
      ],
    ],
    POSES.tree.slice(5),
  ),
  squat: pose(
    [150, 104],
    [150, 144],
    [150, 206],
    [
      [
        [106, 134],
        [96, 94],
      ],
      [
        [194, 134],
        [204, 94],
      ],
    ],
    [
      [
        [88, 204],
        [84, 258],
      ],
      [
        [212, 204],
        [216, 258],
      ],
    ],
  ),
  child: pose(
    [82, 236],
    [114, 224],
    [186, 220],
    [
      [
        [82, 254],
        [44, 256],
      ],
      [
        [76, 256],
        [36, 258],
      ],
    ],
    [
      [
        [142, 248],
        [214, 252],
      ],
      [
        [136, 250],
        [208, 256],
      ],
    ],
  ),
  cat: pose(
    [62, 200],
    [98, 176],
    [186, 172],
    POSES.fourPoints.slice(3, 5),
    POSES.fourPoints.slice(5),
  ),
  pointer: pose(
    [60, 150],
    [96, 172],
    [184, 172],
    [
      [
        [60, 178],
        [22, 168],
      ],
      POSES.fourPoints[4],
    ],
    [
      POSES.fourPoints[5],
      [
        [228, 168],
        [276, 158],
      ],
    ],
  ),
  kneel: pose([150, 88], [148, 128], kneeling.hip, hanging([148, 126]), kneeling.legs),
  cobraKnees: pose([72, 140], [98, 172], [172, 208], POSES.cobra.slice(3, 5), [
    [
      [146, 250],
      [206, 252],
    ],
    [
      [138, 250],
      [198, 256],
    ],
  ]),
  plankLifted: pose(...POSES.plank.slice(0, 3), POSES.plank.slice(3, 5), [
    POSES.plank[5],
    [
      [222, 186],
      [274, 172],
    ],
  ]),
  locust: pose(
    [60, 190],
    [92, 216],
    [168, 240],
    [
      [
        [134, 218],
        [174, 212],
      ],
      [
        [130, 224],
        [168, 218],
      ],
    ],
    [
      [
        [220, 228],
        [270, 206],
      ],
      [
        [220, 236],
        [268, 216],
      ],
    ],
  ),
  prone: pose(
    [54, 232],
    [92, 240],
    [168, 246],
    [
      [
        [60, 254],
        [24, 256],
      ],
      [
        [64, 256],
        [28, 260],
      ],
    ],
    [
      [
        [220, 250],
        [272, 250],
      ],
      [
        [218, 254],
        [268, 256],
      ],
    ],
  ),
  lungeOpen: pose(
    [140, 84],
    [146, 122],
    [150, 190],
    [
      [
        [190, 106],
        [228, 88],
      ],
      [
        [104, 122],
        [64, 124],
      ],
    ],
    POSES.lunge.slice(5),
  ),
  lungeLow: pose(
    [98, 152],
    [120, 178],
    [164, 206],
    [
      [
        [118, 216],
        [112, 250],
      ],
      [
        [110, 218],
        [104, 254],
      ],
    ],
    POSES.lunge.slice(5),
  ),
  boatBent: pose(
    [86, 133],
    [102, 175],
    [138, 243],
    [
      [
        [142, 191],
        [180, 195],
      ],
      [
        [138, 199],
        [174, 205],
      ],
    ],
    [
      [
        [186, 185],
        [228, 215],
      ],
      [
        [190, 193],
        [234, 225],
      ],
    ],
  ),
  boatTurned: pose(
    [80, 131],
    [96, 173],
    [138, 241],
    [
      [
        [62, 195],
        [34, 227],
      ],
      [
        [72, 201],
        [44, 235],
      ],
    ],
    POSES.boat.slice(5),
  ),
  sit: pose(
    [92, 112],
    [94, 156],
    [96, 230],
    [
      [
        [120, 192],
        [148, 224],
      ],
      [
        [112, 196],
        [138, 230],
      ],
    ],
    POSES.fold.slice(5),
  ),
  sitReach: pose([92, 112], [94, 156], [96, 230], raised([94, 152], 14), POSES.fold.slice(5)),
  lotusReach: pose([150, 96], [150, 142], [150, 218], raised([150, 142]), POSES.lotus.slice(5)),
  lotusTurned: pose(
    [142, 98],
    [148, 142],
    [150, 218],
    [
      [
        [184, 176],
        [208, 212],
      ],
      [
        [128, 186],
        [188, 216],
      ],
    ],
    POSES.lotus.slice(5),
  ),
  lotusBowed: pose(
    [124, 150],
    [138, 178],
    [150, 222],
    [
      [
        [106, 212],
        [78, 240],
      ],
      [
        [176, 216],
        [150, 248],
      ],
    ],
    POSES.lotus.slice(5),
  ),
  kneesBent: pose(...POSES.lie.slice(0, 3), POSES.lie.slice(3, 5), [
    [
      [206, 200],
      [226, 254],
    ],
    [
      [200, 202],
      [216, 258],
    ],
  ]),
  curl: pose(
    [62, 204],
    [94, 226],
    [162, 246],
    [
      [
        [132, 206],
        [170, 194],
      ],
      [
        [130, 212],
        [166, 202],
      ],
    ],
    [
      [
        [206, 200],
        [226, 254],
      ],
      [
        [200, 202],
        [216, 258],
      ],
    ],
  ),
  tabletop: pose(
    [56, 152],
    [94, 174],
    [164, 184],
    [
      [
        [98, 212],
        [100, 250],
      ],
      [
        [90, 212],
        [90, 254],
      ],
    ],
    [
      [
        [222, 186],
        [224, 252],
      ],
      [
        [216, 190],
        [214, 256],
      ],
    ],
  ),
  dogKnee: pose(
    [72, 168],
    [98, 170],
    [168, 148],
    [
      [
        [98, 210],
        [94, 248],
      ],
      [
        [90, 210],
        [84, 252],
      ],
    ],
    [
      [
        [206, 200],
        [236, 248],
      ],
      [
        [122, 190],
        [156, 214],
      ],
    ],
  ),
  scorpion: pose(...POSES.dogLifted.slice(0, 3), POSES.dogLifted.slice(3, 5), [
    POSES.dogLifted[5],
    [
      [204, 66],
      [188, 26],
    ],
  ]),
};

export const ALL_POSES = { ...POSES, ...MORE };

const mirrored = joints =>
  joints.map(part =>
    typeof part[0] === 'number' ? [300 - part[0], part[1]] : part.map(([x, y]) => [300 - x, y]),
  );
/** The same pose to the other side: turned round where it is seen from the front, else by the other limbs. */
const FRONTAL = new Set(['tree', 'openTree', 'warrior', 'sideAngle', 'sideBend', 'lotusTurned']);
export function poseOf(name) {
  const isLeft = name.endsWith('*');
  const key = isLeft ? name.slice(0, -1) : name;
  const joints = ALL_POSES[key];
  if (!joints) throw new Error(`No pose ${key}`);
  if (!isLeft) return joints;
  const [head, shoulder, hip, farArm, nearArm, farLeg, nearLeg] = joints;
  return FRONTAL.has(key)
    ? mirrored([head, shoulder, hip, nearArm, farArm, nearLeg, farLeg])
    : [head, shoulder, hip, nearArm, farArm, nearLeg, farLeg];
}

const blend = (a, b, share) => a + (b - a) * share;
const between = ([ax, ay], [bx, by], share) => [blend(ax, bx, share), blend(ay, by, share)];
const FLOOR = 232;

/** Turns about a root that moves itself, by the shorter way. */
function around(rootA, a, rootB, b, share) {
  const [from, to] = [
    [a, rootA],
    [b, rootB],
  ].map(([end, start]) => ({
    long: Math.hypot(end[0] - start[0], end[1] - start[1]),
    angle: Math.atan2(end[1] - start[1], end[0] - start[0]),
  }));
  const turn = Math.atan2(Math.sin(to.angle - from.angle), Math.cos(to.angle - from.angle));
  const angle = from.angle + turn * share;
  const long = blend(from.long, to.long, share);
  return [Math.cos(angle) * long, Math.sin(angle) * long];
}
const plus = ([ax, ay], [bx, by]) => [ax + bx, ay + by];

/** A limb's end goes round its root, but straight along the floor, and lifted a little for a step. */
function endBetween(root, rootA, a, rootB, b, share) {
  if (a[1] > FLOOR && b[1] > FLOOR) {
    const [x, y] = between(a, b, share);
    const step = Math.min(26, Math.abs(a[0] - b[0]) * 0.22);
    return [x, y - step * Math.sin(Math.PI * share)];
  }
  const [x, y] = plus(root, around(rootA, a, rootB, b, share));
  return [x, Math.min(260, y)];
}

/** Where the middle joint stands beside the line from root to end. */
function bendOf(root, [middle, end]) {
  const [dx, dy] = [end[0] - root[0], end[1] - root[1]];
  const long = Math.hypot(dx, dy) || 1;
  const [mx, my] = [middle[0] - root[0], middle[1] - root[1]];
  return [(mx * dx + my * dy) / (long * long), (my * dx - mx * dy) / long];
}
function limbBetween(root, rootA, a, rootB, b, share) {
  const end = endBetween(root, rootA, a[1], rootB, b[1], share);
  const [along, aside] = between(bendOf(rootA, a), bendOf(rootB, b), share);
  const [dx, dy] = [end[0] - root[0], end[1] - root[1]];
  const long = Math.hypot(dx, dy) || 1;
  return [
    [
      root[0] + dx * along - (dy / long) * aside,
      Math.min(250, root[1] + dy * along + (dx / long) * aside),
    ],
    end,
  ];
}

/** The figure on its way from one pose to another. */
export function onTheWay(a, b, share) {
  const hip = between(a[2], b[2], share);
  const shoulder = plus(hip, around(a[2], a[1], b[2], b[1], share));
  const head = plus(shoulder, around(a[1], a[0], b[1], b[0], share));
  return [
    head,
    shoulder,
    hip,
    ...[3, 4].map(i => limbBetween(shoulder, a[1], a[i], b[1], b[i], share)),
    ...[5, 6].map(i => limbBetween(hip, a[2], a[i], b[2], b[i], share)),
  ];
}

/** The chest lifts a little with each breath. */
export function breathing(joints, lift) {
  const [head, shoulder, ...rest] = joints;
  return [[head[0], head[1] - lift * 1.2], [shoulder[0], shoulder[1] - lift], ...rest];
}
