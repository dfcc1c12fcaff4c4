/** Writes the six yoga videos: node yogaVideos.mjs [file] */

import { requireFfmpeg, encodeVideo } from './video.mjs';
import { WHITE, glow, gradientBackground, transform } from './svg.mjs';
import { applyBreath, interpolatePose, getJoints } from './yogaPoses.mjs';
import { COURSES, mat, person } from './yogaFigure.mjs';

const SIZE = [960, 540];
const FRAME_RATE = 12;
const MOVE_SECONDS = 2.6;
const BREATH_SECONDS = 6;

const BREATHING_POSES = ['lotusReach', 'lotus', 'lotusReach', 'lotus', 'lotusReach', 'lotus'];

/**
 * Segments by video: the second at which each ends (as in `yogaCourses.ts`), its poses in order (`*`
 * for the other side), the seconds for each pose and, optionally, a pose for the remaining time.
 */
const VIDEOS = {
  ex_1: {
    course: 'agilityAndLightness',
    segments: [
      [57, ['backbend', 'bend'], 7],
      [184, ['cobraKnees', 'child', 'cobra', 'child'], 8],
      [230, ['pointer', 'fourPoints'], 7],
      [260, ['cobraKnees', 'child'], 8],
      [269, ['warrior'], 9],
      [293, ['sideAngle', 'warrior'], 6],
      [365, ['sideAngle'], 36],
      [410, ['pointer*', 'fourPoints'], 7],
      [445, ['cobra', 'child'], 8],
      [498, ['sideAngle*', 'warrior*'], 6],
      [548, ['sideAngle*'], 25],
      [565, ['arch', 'kneel'], 6],
      [600, ['sideBend', 'bend', 'sideBend*', 'reach'], 5],
      [616, ['bend', 'halfLift'], 5],
      [653, ['lotusReach', 'lotus'], 6],
      [795, BREATHING_POSES, 7, 'lie'],
    ],
  },
  ex_2: {
    course: 'toneAndBalance',
    segments: [
      [54, ['tree'], 27],
      [133, ['tree*'], 40],
      [281, ['dog', 'dogLifted', 'scorpion', 'dogLifted'], 8],
      [326, ['arch', 'kneel'], 8],
      [349, ['plankLifted', 'plank'], 6],
      [373, ['plankLifted*', 'plank'], 6],
      [408, ['dogLifted*', 'scorpion*'], 7],
      [476, ['lunge', 'lungeLow'], 11],
      [515, ['cobra', 'prone'], 8],
      [578, ['plank'], 31],
      [659, ['lunge*', 'lungeLow*'], 11],
      [698, ['tabletop', 'sit'], 8],
      [762, ['kneesBent', 'curl'], 5],
      [800, ['fold', 'sitReach'], 9],
      [945, BREATHING_POSES, 7, 'lie'],
    ],
  },
  ex_3: {
    course: 'balanceAndEndurance',
    segments: [
      [27, ['tree*'], 14],
      [204, ['tree', 'openTree'], 18],
      [258, ['plank', 'plankLifted', 'cobra'], 7],
      [295, ['boat', 'boatBent'], 9],
      [300, ['warrior'], 5],
      [402, ['sideAngle', 'warrior', 'sideAngle', 'warrior', 'sideAngle'], 10],
      [466, ['warrior*'], 32],
      [559, ['sideAngle*', 'warrior*', 'sideAngle*', 'warrior*', 'sideAngle*'], 10],
      [596, ['dogLifted', 'dogKnee'], 6],
      [637, ['cobra', 'dogKnee'], 7],
      [724, ['squat', 'stand'], 12],
      [757, ['dogLifted*', 'dogKnee*'], 6],
      [809, ['cobra', 'child'], 6],
      [835, ['sitReach', 'fold'], 6],
      [868, ['lotusTurned', 'lotus'], 8],
      [925, ['lotusTurned*', 'lotus'], 8],
      [938, ['kneesBent'], 13],
      [990, ['bridge', 'kneesBent'], 8],
      [1001, ['hug'], 11],
      [1052, ['fold', 'sitReach'], 12],
      [1193, BREATHING_POSES, 7, 'lie'],
    ],
  },
  ex_4: {
    course: 'strengthAndFlexibility',
    segments: [
      [90, ['tree', 'openTree'], 15],
      [119, ['fourPoints', 'cat'], 5],
      [197, ['child', 'fourPoints', 'cobra', 'dog'], 6],
      [278, ['tree*', 'openTree*'], 15],
      [404, ['dog', 'plank', 'cobra', 'child'], 6],
      [480, ['locust', 'prone'], 8],
      [508, ['boatTurned', 'boat'], 6],
      [607, ['lungeOpen', 'lunge'], 8],
      [680, ['locust*', 'prone'], 8],
      [712, ['boatTurned', 'boat'], 6],
      [782, ['lungeOpen*', 'lunge*'], 8],
      [792, ['sit', 'kneesBent'], 5],
      [855, ['curl', 'kneesBent'], 5],
      [866, ['hug'], 11],
      [903, ['plow'], 37],
      [915, ['sit', 'lotus'], 6],
      [1054, BREATHING_POSES, 7, 'lie'],
    ],
  },
  'warm-up': {
    course: 'warmUp',
    segments: [
      [60, ['reach', 'stand'], 6],
      [120, ['sideBend', 'reach', 'sideBend*', 'reach'], 5],
      [180, ['bend', 'halfLift'], 6],
      [240, ['fourPoints', 'cat'], 5],
      [300, ['pointer', 'fourPoints', 'pointer*', 'fourPoints'], 6],
      [350, ['cobraKnees', 'child'], 7],
      [400, ['lunge', 'dog', 'lunge*', 'dog'], 7],
      [444, ['reach', 'stand'], 8],
    ],
  },
  'cool-down': {
    course: 'uddiyanaBandha',
    segments: [
      [60, ['lotusReach', 'lotus'], 8],
      [110, ['lotusTurned', 'lotus', 'lotusTurned*', 'lotus'], 7],
      [160, ['lotusBowed', 'lotus'], 10],
      [210, ['fourPoints', 'cat'], 8],
      [250, ['child'], 40],
      [317, ['hug', 'lie'], 14, 'lie'],
    ],
  },
};

/** The poses of a video in order. The transition to a pose starts at `at`, the next one at `until`. */
function schedule(segments) {
  const moves = [];
  let start = 0;
  for (const [end, poses, poseSeconds, finalPose] of segments) {
    const length = end - start;
    if (finalPose) {
      poses.forEach((name, i) => moves.push({ at: start + i * poseSeconds, name }));
      moves.push({ at: start + poses.length * poseSeconds, name: finalPose });
    } else {
      const count = Math.max(1, Math.round(length / poseSeconds));
      for (let i = 0; i < count; i += 1) {
        moves.push({ at: start + (i * length) / count, name: poses[i % poses.length] });
      }
    }
    start = end;
  }
  return moves.flatMap(withBothFeet).map((move, i, all) => ({
    ...move,
    until: all[i + 1]?.at ?? start,
  }));
}

/** Adds a pose with both feet on the ground between balancing on one leg and on the other. */
function withBothFeet(move, i, moves) {
  const [before, now] = [moves[i - 1]?.name ?? '', move.name];
  const changesLeg = /tree/i.test(before) && /tree/i.test(now);
  if (!changesLeg || before.endsWith('*') === now.endsWith('*')) return [move];
  return [
    { at: move.at, name: 'stand' },
    { at: move.at + 3, name: now },
  ];
}

const easeInOut = t => t * t * t * (t * (t * 6 - 15) + 10);
const RING_POSITION = { x: 886, y: 74, r: 34 };

function countdownRing(remaining, color) {
  const { x, y, r } = RING_POSITION;
  const length = 2 * Math.PI * r;
  const circle = (stroke, more = '') =>
    `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${stroke}" stroke-width="11" ${more}/>`;
  return `${circle(WHITE, 'opacity="0.7"')}${circle(color, `stroke-linecap="round" stroke-dasharray="${(length * remaining).toFixed(1)} 999" transform="rotate(-90 ${x} ${y})"`)}`;
}

function createScene({ course: name, segments }, colorVariant) {
  const [, tint, color] = COURSES[name];
  const hills = `<path d="M0 400Q240 330 500 392T960 360V540H0Z" fill="${color}" opacity="0.28"/>`;
  const place = { x: 236, y: 44, scale: 1.64 };
  const scenery = [
    gradientBackground(tint, SIZE),
    glow(480, 280, 330, WHITE, 0.85),
    hills,
    transform(mat(color), place),
  ].join('');
  const moves = schedule(segments);
  const joints = moves.map(move => getJoints(move.name));

  function draw(index) {
    const time = index / FRAME_RATE;
    const moveIndex = moves.findLastIndex(move => move.at <= time);
    const { at, until } = moves[moveIndex];
    const moveSeconds = Math.min(MOVE_SECONDS, (until - at) * 0.6);
    const progress = easeInOut(Math.min(1, (time - at) / moveSeconds));
    const currentJoints = interpolatePose(
      joints[Math.max(0, moveIndex - 1)],
      joints[moveIndex],
      moveIndex ? progress : 1,
    );
    // Few steps per breath, so that identical frames aren't encoded again.
    const breath = Math.round(3 * (1 - Math.cos((time / BREATH_SECONDS) * 2 * Math.PI))) / 3;

    const segment = segments.findIndex(([end]) => time < end);
    const start = segments[segment - 1]?.[0] ?? 0;
    const remaining = 1 - Math.floor(time - start) / (segments[segment][0] - start);

    return {
      key: JSON.stringify([moveIndex, progress, breath, remaining]),
      content: () =>
        transform(person(applyBreath(currentJoints, breath), colorVariant), {
          ...place,
          y: place.y - 3,
        }) + countdownRing(remaining, color),
    };
  }
  return { scenery, draw };
}

requireFfmpeg();
for (const [index, [name, video]] of Object.entries(VIDEOS).entries()) {
  if (process.argv[2] && process.argv[2] !== name) continue;
  await encodeVideo(`devserver/videos/${name}.mp4`, {
    size: SIZE,
    pixels: SIZE[0],
    count: video.segments.at(-1)[0] * FRAME_RATE,
    rate: FRAME_RATE,
    quality: 31,
    keyframeInterval: FRAME_RATE * 15,
    ...createScene(video, index % 2),
  });
}
