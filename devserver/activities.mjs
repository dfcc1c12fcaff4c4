import { capitalize, formatList } from './names.mjs';
import { NUMBERS, combineNumbers, parseNumber } from './numbers.mjs';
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

/** Units in minutes or km. Some imply an activity, if the text has none. */
const UNITS = {
  hour: { minutes: 60 },
  minute: { minutes: 1 },
  second: { minutes: 1 / 60 },
  'half an hour': { minutes: 30 },
  'quarter of an hour': { minutes: 15 },
  'three quarters of an hour': { minutes: 45 },
  'couple of hours': { minutes: 120 },
  'all morning': { minutes: 180 },
  'all night': { minutes: 240 },
  'all day': { minutes: 300 },
  set: { minutes: 2 },
  hole: { minutes: 13 },
  step: { minutes: 0.01, activity: 'walking' },
  'thousand steps': { minutes: 10, activity: 'walking' },
  floor: { minutes: 1 / 3, activity: 'stairs' },
  km: { km: 1 },
  mile: { km: 1.609 },
  metre: { km: 0.001 },
  length: { km: 0.025 },
};

/** "400 m" are metres, "40 m" minutes. */
const MIN_METRES = 200;
const DEFAULT_MINUTES = 30;
const DEFAULT_WEIGHT_KG = 70;
const MAX_MINUTES = 24 * 60;
/** In hours. "25:30" are minutes and seconds. */
const MAX_CLOCK_HOURS = 5;

const activities = TABLE.trim()
  .split('\n')
  .map(line => line.split('; '))
  .flatMap(([names, ...values]) => {
    const [met, speed = 0, defaultMinutes = DEFAULT_MINUTES, repetitionsPerMinute = 0] =
      values.map(Number);
    const activity = { met, speed, defaultMinutes, repetitionsPerMinute };
    return names.split(', ').map(name => [name, { activity }]);
  });

const MEANINGS = new Map([
  ...Object.entries(UNITS).map(([name, unit]) => [name, { unit }]),
  ...NUMBERS.map(([word, number]) => [word, { number }]),
  ['half', { number: 0.5 }],
  ...activities,
  // A speed is neither a duration nor a distance.
  ...['km/h', 'kph', 'mph', 'min/km'].map(word => [word, { isSpeed: true }]),
  ...['a', 'and', 'at', 'the', 'with'].map(word => [word, { role: word }]),
]);

const { findPhrases, getName } = createPhraseMatcher(MEANINGS);
export const findActivityWords = findPhrases;

/** Parses "1:30" in hours, or in minutes if it is too long. */
function parseClockTime(clock) {
  const [first, second, third = 0] = clock.split(':').map(Number);
  return first < MAX_CLOCK_HOURS ? first * 60 + second + third / 60 : first + second / 60;
}

/**
 * @typedef {{ met: number, speed: number, defaultMinutes: number, repetitionsPerMinute: number }} Activity
 * @typedef {{ minutes?: number, km?: number, count?: number }} Amount `count` has no unit
 */

/**
 * Splits a text into activities, amounts, unknown words, and separators such as "then".
 * @returns {{ type: string, activity?: Activity, name?: string, amount?: Amount, implied?: string,
 *   role?: string }[]}
 */
function findParts(text, language) {
  const parts = [];
  let count;
  let lastUnit;

  function addAmount(key, value) {
    if (parts.at(-1)?.type !== 'amount') parts.push({ type: 'amount', amount: {} });
    const { amount } = parts.at(-1);
    amount[key] = (amount[key] ?? 0) + value;
  }
  function endCount() {
    // "1h30"
    if (count) addAmount(lastUnit === UNITS.hour ? 'minutes' : 'count', count);
    count = undefined;
    lastUnit = undefined;
  }

  for (const { word, number, meaning = {}, name } of findPhrases(text, language)) {
    const { activity, unit, role } = meaning;
    // "A run" isn't one minute, and "half a mile" is one amount.
    if (role === 'a') continue;
    if (number?.includes(':')) {
      addAmount('minutes', parseClockTime(number));
      // The unit of "1:30 h" adds nothing.
      count = 0;
    } else if (number || meaning.number) {
      const value = number ? parseNumber(number) : meaning.number;
      // "An hour and a half"
      if (lastUnit?.minutes && value < 1) addAmount('minutes', value * lastUnit.minutes);
      else count = combineNumbers(count, value);
    } else if (unit) {
      const { minutes, km } = word === 'm' && count >= MIN_METRES ? UNITS.metre : unit;
      addAmount(minutes ? 'minutes' : 'km', (count ?? 1) * (minutes ?? km));
      parts.at(-1).implied = unit.activity;
      count = undefined;
      lastUnit = unit;
    } else if (meaning.isSpeed) count = undefined;
    else {
      endCount();
      if (activity)
        parts.push({ type: 'activity', activity, name: getName(meaning, language) ?? name });
      else if (role === 'and' || /^\p{P}$/u.test(word)) parts.push({ type: 'separator', role });
      else if (!role) parts.push({ type: 'unknown' });
    }
  }
  endCount();
  return parts;
}

/** "Two hours and 15 minutes" */
const addMinutes = (first, second) =>
  first?.minutes && second.minutes
    ? { ...second, minutes: first.minutes + second.minutes }
    : { ...first, ...second };

/**
 * Finds activities with their amounts. An amount belongs to the activity before it, or else to the
 * next one. Returns none if it may belong to an unknown activity.
 * @returns {{ activity: Activity, name: string, amount?: Amount }[]}
 */
function parseActivities(text, language) {
  const found = [];
  /** The amount of the next activity. */
  let next;
  let isSeparate = false;
  let isAfterAnd = false;
  let hasUnknownWord = false;
  for (const { type, activity, name, amount, implied, role } of findParts(text, language)) {
    const previous = isSeparate ? undefined : found.at(-1);
    if (type === 'activity') {
      // "Ran a marathon" is one activity, and so is "gym 1 h weights".
      if (previous && !next && !previous.amount) Object.assign(previous, { activity, name });
      else if (next || previous?.activity.met !== activity.met)
        found.push({ activity, name, amount: next });
      next = undefined;
      isSeparate = false;
    } else if (type === 'separator') {
      isSeparate = true;
      isAfterAnd = role === 'and';
      hasUnknownWord = false;
    } else if (type === 'unknown') hasUnknownWord = true;
    else if (previous && !previous.amount?.minutes)
      previous.amount = { ...previous.amount, ...amount };
    else next = { ...addMinutes(next, amount), implied };
  }
  if (!next) return found;
  const last = found.at(-1);
  if (last) {
    // "Danced all night, like three hours"
    last.amount = isAfterAnd ? addMinutes(last.amount, next) : next;
    return hasUnknownWord ? [] : found;
  }
  const meaning = MEANINGS.get(next.implied);
  const name = getName(meaning, language) ?? next.implied;
  return meaning ? [{ activity: meaning.activity, name, amount: next }] : [];
}

function getMinutes({ activity, amount = {} }) {
  const { minutes, km = 0, count = 0 } = amount;
  const { speed, repetitionsPerMinute, defaultMinutes } = activity;
  if (minutes) return minutes;
  if (km && speed) return (km / speed) * 60;
  // "Stretched for 10" are minutes, "20 push-ups" aren't.
  return (repetitionsPerMinute ? Math.ceil(count / repetitionsPerMinute) : count) || defaultMinutes;
}

/**
 * Estimates duration and energy of a sentence such as "45 min cycling and an hour of yoga".
 * @param {{ text?: string, language?: string, weight?: number }} options `weight` in kilograms
 */
export function estimateActivity({ text = '', language = 'en', weight = DEFAULT_WEIGHT_KG }) {
  const found = parseActivities(text, language);
  const durations = found.map(getMinutes);
  const sum = values => values.reduce((total, value) => total + value, 0);
  const minutes = sum(durations);
  if (minutes < 0.5 || minutes > MAX_MINUTES) return undefined;
  const kcal = sum(found.map(({ activity }, i) => (activity.met * weight * durations[i]) / 60));
  return {
    activityName: formatList([...new Set(found.map(({ name }) => capitalize(name)))], language),
    durationInMinutes: Math.round(minutes),
    kcal: Math.round(kcal * 10) / 10,
  };
}
