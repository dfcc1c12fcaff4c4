import { NUMBERS } from './foodWords.mjs';
import { capitalize, formatList } from './names.mjs';
import { parseWrittenNumber } from './quantities.mjs';
import { createPhraseMatcher } from './phraseMatcher.mjs';

/**
 * One activity per line: names; energy in MET; speed in km/h; default duration in minutes;
 * repetitions per minute.
 */
const TABLE = `
walking, stroll, on foot; 3.5; 5
brisk walking, brisk walk, power walking, power walk; 4.3; 6
nordic walking; 4.8; 6
walking the dog, dog walking, dog walk; 3; 4
hiking, trekking; 6; 4
climbing stairs, stairs; 8; 0; 5
stair climber, stair stepper, stepper; 8
jogging; 7; 8
running, treadmill; 9.8; 10
sprinting, sprint; 14; 16
marathon; 9.8; 10; 250
half marathon; 9.8; 10; 120
cycling, bike, biking, bicycle, bike ride; 7.5; 20
mountain biking; 8.5; 15
stationary bike, spinning, spin class, indoor cycling; 7
swimming; 6; 2.5
water aerobics, aquagym, aqua aerobics; 5.5
diving, snorkeling; 5
surfing; 3
rowing, rowing machine, indoor rowing; 7; 12
kayaking, canoeing, paddling, paddleboarding; 5
sailing; 3
yoga; 2.5
power yoga, vinyasa; 4
pilates; 3
stretching; 2.3
strength training, weight lifting, weights, gym, bench press, deadlifts, leg day, arm day, weight training, lifting, functional strength training; 5
crossfit, bootcamp, circuit training, mixed cardio, cardio; 8
hiit, interval training, high-intensity interval training, high-intensity interval training (hiit); 8
calisthenics, push ups, push-ups, pushups, pull ups, pullups, sit ups, situps, burpees, squats, lunges, crunches, jumping jacks, bodyweight training, dips; 5; 0; 30; 20
plank, core workout, core training; 3.8
aerobics; 7.3
step aerobics; 7.5
zumba; 6.5
dancing; 5
ballet; 5
jumping rope, skipping rope, skipping; 11
trampoline; 3.5
elliptical, cross trainer; 5
football, soccer; 7
basketball; 6.5
volleyball; 4
beach volleyball; 8
tennis; 7.3
table tennis, ping pong; 4
badminton; 5.5
squash; 7.3
padel, pickleball; 6
golf; 4.8
baseball, softball; 5
rugby; 8.3
hockey, ice hockey; 8
handball; 8
cricket; 4.8
boxing; 7.8
kickboxing, martial arts, karate, judo, taekwondo; 10
wrestling; 6
fencing; 6
rock climbing, climbing, bouldering; 7
horse riding, horseback riding; 5.5
skiing; 7
cross country skiing; 9; 9
snowboarding; 5.3
ice skating, skating, roller skating, inline skating; 7; 14
skateboarding; 5
sledding; 7
bowling; 3.8
archery; 4.3
gardening; 3.8
mowing the lawn, mowing; 5.5
shoveling snow; 6
cleaning, housework, hoovering, dusting, vacuuming; 3.3
cooking; 2
chopping wood, splitting wood; 6
yard work, raking leaves; 4
painting, diy, home repair; 3.5
washing the car; 3.5
standing; 1.8
fishing; 2.5
hunting; 5
water polo; 10
field hockey, lacrosse, floorball; 7.5
barre; 3.5
kettlebell; 8
breathing exercises, meditation; 1.3
moving furniture, moving boxes, moving house; 5.8
playing with kids, playing with children; 4
shopping, errands, running errands; 2.3
sex; 3
tai chi; 3
`;

const VERBS = {
  walking: 'walked, walk, went for a walk',
  'walking the dog': 'walked the dog, walked my dog, walk the dog',
  hiking: 'hiked, hike',
  jogging: 'jogged, jog',
  running: 'ran, run',
  cycling: 'cycled, cycle, biked, rode my bike, rode a bike, rode the bike',
  swimming: 'swam, swim',
  dancing: 'danced, dance',
  'jumping rope': 'jumped rope, jump rope',
  'strength training': 'lifted weights, lifted, worked out, workout, training, trained',
  skiing: 'skied, ski',
  climbing: 'climbed',
  'chopping wood': 'chopped wood, split wood',
  'washing the car': 'washed the car, washed my car',
  painting: 'painted',
  rowing: 'rowed',
  gardening: 'gardened, worked in the garden',
  cleaning:
    'tidied, tidied up, ironing, did the dishes, cleaned, cleaned the house, hoovered, vacuumed',
  cooking: 'cooked',
  'mowing the lawn': 'mowed the lawn, mowed',
  'shoveling snow':
    'shoveled snow, shovelled snow, shovelling snow, shoveled the snow, cleared snow',
  'playing with kids': 'played with my kids, played with the kids, playing with my kids',
  stretching: 'stretched, stretch',
};

const KM_PER_MILE = 1.609;
const MINUTES_OR_METRES = { minutes: 1 };
const SET_UNIT = { minutes: 2 };
const UNITS = [
  ['hour, hr, hrs, h', { minutes: 60 }],
  ['minute, min', { minutes: 1 }],
  ['m', MINUTES_OR_METRES],
  ['set', SET_UNIT],
  // Holes of golf, and lengths of a swimming pool
  ['hole', { minutes: 13 }],
  ['length', { km: 0.025 }],
  ['all day', { minutes: 300 }],
  ['all night', { minutes: 240 }],
  ['couple of hours', { minutes: 120 }],
  ['all morning, all afternoon, all evening', { minutes: 180 }],
  ['second, sec', { minutes: 1 / 60 }],
  ['half an hour, half hour, half an hr', { minutes: 30 }],
  ['quarter of an hour, quarter hour', { minutes: 15 }],
  ['three quarters of an hour', { minutes: 45 }],
  ['km, k, kilometer, kilometre', { km: 1 }],
  ['mile, mi', { km: KM_PER_MILE }],
  ['meter, metre', { km: 0.001 }],
  ['step', { steps: 1 }],
  ['floor, flight, storey, story, flight of stairs, floor of stairs', { floors: 1 }],
];
const FLOORS_PER_MINUTE = 3;

const DEFAULT_MINUTES = 30;
const SPRINT_MINUTES = 2;

const activities = TABLE.trim()
  .split('\n')
  .map(line => line.split('; '))
  .flatMap(([names, met, speed = 0, minutes = DEFAULT_MINUTES, repetitions = 0]) => {
    const activity = {
      met: Number(met),
      speed: Number(speed),
      defaultMinutes: Number(minutes),
      repetitionsPerMinute: Number(repetitions),
    };
    // Each name has its own object, since `findPhrases` returns one displayed name per object.
    return names.split(', ').map(name => [name, { ...activity }]);
  });
const activitiesByName = new Map(activities);
const STAIRS = activitiesByName.get('stairs');

const findPhrases = createPhraseMatcher([
  ...activities,
  ...Object.entries(VERBS).flatMap(([name, verbs]) =>
    verbs.split(', ').map(verb => [verb, activitiesByName.get(name)]),
  ),
  ...UNITS.flatMap(([names, unit]) => names.split(', ').map(name => [name, { unit }])),
  ...Object.entries(NUMBERS).map(([word, number]) => [word, { number }]),
  ...['a', 'an', 'one'].map(word => [word, { number: 1 }]),
  ...['half', 'and a half'].map(word => [word, { fraction: 0.5 }]),
  ['and a quarter', { fraction: 0.25 }],
  // A speed is neither a duration nor a distance.
  ...['km/h', 'kph', 'km per hour', 'mph', 'miles per hour', 'min/km', 'min per km'].map(word => [
    word,
    { isSpeed: true },
  ]),
  ['thousand', { isThousand: true }],
  ...['x', '×', 'times'].map(word => [word, { isMultiplication: true }]),
  ...['bus', 'train', 'tram', 'metro'].map(word => [word, { isVehicle: true }]),
  ...['and', 'then', 'plus', ',', '+', '&'].map(word => [word, { isConjunction: true }]),
]);

/** In km/h. "Ran for the bus" is a short sprint, "walked to the bus" isn't. */
const MIN_SPRINT_SPEED = 8;
const EMPTY_EFFORT = { minutes: 0, km: 0, steps: 0, floors: 0 };
const MAX_MINUTES = 24 * 60;
const STEPS_PER_MINUTE = 100;
const MAX_MINUTES_PER_KM = 20;
const DEFAULT_WEIGHT_KG = 70;

/** Parses "10 km in 1:05" as hours and minutes, "a mile in 7:30" as minutes and seconds. */
function parseClockTime(clock, km = 10) {
  const [first, second, third = 0] = clock.split(':').map(Number);
  const [asHours, asMinutes] = [first * 60 + second + third / 60, first + second / 60];
  return clock.split(':').length > 2 || asHours < km * MAX_MINUTES_PER_KM ? asHours : asMinutes;
}

/** Parses "1:30" as 1.5. */
function parseCount(number) {
  const [whole, sixtieths = 0] = number.split(':');
  return parseWrittenNumber(whole) + Number(sixtieths) / 60;
}

/** Returns the activities and their durations or distances in the order of the sentence. */
function parseSentence(text, language) {
  const found = [];
  const addEffort = (kind, amount) => {
    const lastEffort = found.at(-1)?.effort;
    // "Cycled 10 miles, then 15 min of weights"
    const isNextActivity =
      isAfterConjunction && kind === 'minutes' && lastEffort && !lastEffort.minutes;
    if (!lastEffort || isNextActivity) found.push({ effort: { ...EMPTY_EFFORT } });
    found.at(-1).effort[kind] += amount;
  };
  const words = findPhrases(text, language);
  const mentionsVehicle = words.some(({ meaning }) => meaning?.isVehicle);
  let isAfterConjunction = false;
  let isInSets = false;
  let factor = 1;
  let count;
  /** "25 push ups", "push ups 25", or the sets of "3 x 10 bench press" */
  const addRepetitions = (isCountInMinutes = false) => {
    const repetitionsPerMinute = found.at(-1)?.activity?.repetitionsPerMinute;
    if (!repetitionsPerMinute && factor > 1) addEffort('minutes', factor * SET_UNIT.minutes);
    else if (count && isCountInMinutes) addEffort('minutes', count);
    else if (count && repetitionsPerMinute && !isInSets) {
      addEffort('minutes', Math.max((count * factor) / repetitionsPerMinute, 1));
    }
    if (repetitionsPerMinute || factor > 1) [factor, count] = [1, undefined];
  };
  const addActivity = (activity, name) => {
    // "10 flights of stairs" is one activity.
    if (found.at(-1)?.effort?.floors && !isAfterConjunction) return;
    // "Ran a marathon" is one activity.
    if (found.at(-1)?.activity && !isAfterConjunction) found.pop();
    const defaultMinutes =
      mentionsVehicle && activity.speed >= MIN_SPRINT_SPEED
        ? SPRINT_MINUTES
        : activity.defaultMinutes;
    found.push({ activity: { ...activity, defaultMinutes }, name });
  };
  let lastUnit;
  for (const [index, { word, number, meaning = {}, name }] of words.entries()) {
    // "10k steps"
    const isThousand =
      meaning.isThousand || (/^k$/i.test(word) && words[index + 1]?.meaning?.unit?.steps);
    const isAfterMinutes = !!lastUnit?.minutes;
    lastUnit = meaning.unit;
    if (meaning.met) {
      addActivity(meaning, name);
      // "20 min of cycling and 15 of push ups"
      const isCountSeparate = !words[index - 1]?.number && !words[index - 1]?.meaning?.number;
      addRepetitions(isCountSeparate && found.some(({ effort }) => effort?.minutes));
      isAfterConjunction = false;
    } else if (meaning.isConjunction) {
      if (factor > 1 && count) addRepetitions();
      isAfterConjunction = true;
    } else if (isThousand) count = (count ?? 1) * 1000;
    else if (meaning.isMultiplication) [factor, count] = [count ?? 1, undefined];
    else if (meaning.unit) {
      const [[kind, size]] = Object.entries(meaning.unit);
      // "90 m" are minutes, "400 m" metres.
      const isDistance = meaning.unit === MINUTES_OR_METRES && count >= 200;
      if (kind === 'floors') addActivity(STAIRS, findPhrases('stairs', language)[0].name);
      if (isDistance) addEffort('km', (count * factor) / 1000);
      else addEffort(kind, (count ?? 1) * factor * size);
      isInSets = meaning.unit === SET_UNIT;
      [factor, count] = [1, undefined];
    } else if (meaning.isSpeed) count = undefined;
    else if (isAfterMinutes && meaning.fraction) addEffort('minutes', 60 * meaning.fraction);
    // "1h30"
    else if (isAfterMinutes && number && !words[index + 1]?.meaning?.unit)
      addEffort('minutes', Number(number));
    else if (number?.includes(':') && !words[index + 1]?.meaning?.unit) {
      addEffort('minutes', parseClockTime(number, found.at(-1)?.effort?.km));
    } else if (meaning.fraction) count = (count ?? 0) + meaning.fraction;
    else if (number?.includes('/')) count = (count ?? 0) + parseWrittenNumber(number);
    else count = meaning.number ?? (number ? parseCount(number) : count);
  }
  addRepetitions();
  // "Ran for 20 minutes, then stretched for 10"
  const isCountInMinutes = found.length > 1 && found.at(-2).effort?.minutes && !found.at(-1).effort;
  if (count && isCountInMinutes) addEffort('minutes', count);
  return found;
}

const getMinutes = ({ minutes, km, steps, floors }, { speed }) =>
  minutes || (speed && (km / speed) * 60) || steps / STEPS_PER_MINUTE || floors / FLOORS_PER_MINUTE;

/**
 * Estimates duration and energy of a sentence such as "45 min cycling and an hour of yoga".
 * @param {{ text?: string, language?: string, weight?: number }} options `weight` in kilograms
 */
export function estimateActivity({ text = '', language = 'en', weight = DEFAULT_WEIGHT_KG }) {
  const found = parseSentence(text, language);
  const efforts = found.filter(({ effort }) => effort).map(({ effort }) => effort);
  const mentionedActivities = found.filter(({ activity }) => activity);
  if (!mentionedActivities.length && efforts.some(({ steps }) => steps)) {
    const [{ meaning, name }] = findPhrases('walking', language);
    mentionedActivities.push({ activity: meaning, name });
  }
  const [first, second] = efforts;
  // "5 km in 28 minutes" describes one activity.
  if (mentionedActivities.length === 1 && second && !(first.minutes && second.minutes)) {
    efforts.splice(0, 2, { ...first, minutes: first.minutes + second.minutes });
  }
  // A surplus duration belongs to an unknown activity.
  if (!mentionedActivities.length || efforts.length > mentionedActivities.length) return undefined;

  const estimates = mentionedActivities.map(({ activity }, index) => {
    const isShared = efforts.length === 1;
    const effort = efforts[isShared ? 0 : index] ?? EMPTY_EFFORT;
    const minutes =
      getMinutes(effort, activity) / (isShared ? mentionedActivities.length : 1) ||
      activity.defaultMinutes;
    return { minutes, kcal: (activity.met * weight * minutes) / 60 };
  });
  const getTotal = key => estimates.reduce((sum, estimate) => sum + estimate[key], 0);
  if (getTotal('minutes') < 0.5 || getTotal('minutes') > MAX_MINUTES) return undefined;
  return {
    activityName: formatList(
      [...new Set(mentionedActivities.map(({ name }) => capitalize(name)))],
      language,
    ),
    durationInMinutes: Math.round(getTotal('minutes')),
    kcal: Math.round(getTotal('kcal') * 10) / 10,
  };
}
