/** Activities and the energy they take, in multiples of resting (MET); names; km per hour. */
const TABLE = `
walking, walk, stroll; 3.5; 5
brisk walking, brisk walk, power walking; 4.3; 6
nordic walking; 4.8; 6
walking the dog, dog walking; 3; 4
hiking, hike, trekking; 6; 4
climbing stairs, stairs; 8
jogging, jog; 7; 8
running, run, treadmill; 9.8; 10
sprinting, sprint; 14; 16
marathon; 11; 11
cycling, bike, biking, bicycle, bike ride; 7.5; 20
mountain biking; 8.5; 15
stationary bike, spinning, spin class, indoor cycling; 7
swimming, swim; 6; 2.5
water aerobics, aqua aerobics; 5.5
diving, snorkeling; 5
surfing; 3
rowing, rowing machine; 7
kayaking, canoeing, paddling, paddleboarding; 5
sailing; 3
yoga; 2.5
power yoga, vinyasa; 4
pilates; 3
stretching; 2.3
strength training, weight lifting, weights, gym, weight training, lifting; 5
crossfit, circuit training; 8
hiit, interval training; 8
calisthenics, push ups, pull ups, sit ups, squats, bodyweight training; 5
plank, planks, core workout; 3.8
aerobics; 7.3
step aerobics; 7.5
zumba; 6.5
dancing, dance; 5
ballet; 5
jumping rope, jump rope, skipping rope, skipping; 11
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
padel; 6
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
skiing, ski; 7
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
cleaning, housework, vacuuming; 3.3
cooking; 2
moving furniture, moving boxes; 5.8
playing with kids, playing with children; 4
shopping; 2.3
sex; 3
tai chi; 3
`;

const ACTIVITIES = TABLE.trim()
  .split('\n')
  .map(line => line.split('; '))
  .flatMap(([names, met, speed]) =>
    names.split(', ').map(name => ({ name, met: Number(met), speed: Number(speed ?? 0) })),
  )
  .sort((a, b) => b.name.length - a.name.length);

const USUAL_MINUTES = 30;
const STEPS_PER_MINUTE = 100;
const USUAL_WEIGHT = 70;
const NUMBER = '(\\d+(?:[.,]\\d+)?)';

const capitalised = text => text[0].toUpperCase() + text.slice(1);

function amount(text, units) {
  const found = new RegExp(`${NUMBER}\\s*(?:${units})\\b`).exec(text);
  return found ? Number(found[1].replace(',', '.')) : 0;
}

function minutesIn(text, speed) {
  const words = text
    .replace(/\bhalf an hour\b|\bhalf hour\b/g, '30 min')
    .replace(/\ban hour and a half\b/g, '90 min')
    .replace(/\ban hour\b|\bone hour\b/g, '1 hour');
  const hours = amount(words, 'h|hr|hrs|hour|hours');
  const rest = amount(words, 'm|min|mins|minute|minutes');
  const afterHours = /\d+\s*h\s*(\d{1,2})\b(?!\s*m)/.exec(words);
  const minutes = hours * 60 + (rest || Number(afterHours?.[1] ?? 0));
  if (minutes) return minutes;
  const distance = amount(words, 'km|kilometers|kilometres') || amount(words, 'miles|mile') * 1.609;
  return distance && speed ? (distance / speed) * 60 : 0;
}

/**
 * What a sentence such as "45 min cycling" says was done, and the energy it took.
 *
 * @param {{ text?: string, weight?: number }} described weight in kilograms
 */
export function estimateActivity({ text = '', weight = USUAL_WEIGHT }) {
  const sentence = text.toLowerCase().replace(/-/g, ' ');
  const steps = amount(sentence.replace(/(\d)[ ,.](\d{3})\b/g, '$1$2'), 'steps');
  const activity =
    ACTIVITIES.find(({ name }) => new RegExp(`\\b${name}\\b`).test(sentence)) ??
    (steps ? ACTIVITIES.find(({ name }) => name === 'walking') : undefined);
  if (!activity) return undefined;
  const minutes = minutesIn(sentence, activity.speed) || steps / STEPS_PER_MINUTE || USUAL_MINUTES;
  return {
    activityName: capitalised(activity.name),
    durationInMinutes: Math.round(minutes),
    kcal: Math.round((activity.met * weight * minutes) / 6) / 10,
  };
}
