import { expect, it } from 'vitest';
import { estimateActivity } from './activities.mjs';

it.each([
  ['en', 'two hours of hiking', 'Hiking', 120],
  ['en', 'yoga', 'Yoga', 30],
  ['en', 'a 10 km run', 'Running', 60],
  ['en', '5 km run in 28 minutes', 'Running', 28],
  ['en', 'ran 5k in 25:30', 'Running', 26],
  ['en', '1:30 h of cycling at 25 km/h', 'Cycling', 90],
  ['en', 'swam 400 m', 'Swimming', 10],
  ['en', '240 min hike', 'Hiking', 240],
  ['en', '10k steps', 'Walking', 100],
  ['en', '30 minutes of yoga at seven', 'Yoga', 30],
  ['ru', '10 000 шагов', 'Ходьба', 100],
  ['en', '60 push ups', 'Push ups', 3],
  ['en', 'ran a marathon', 'Marathon', 250],
  ['en', 'walked 2 hours and 15 minutes', 'Walking', 135],
  ['de', 'eine Stunde und 15 Minuten Yoga', 'Yoga', 75],
  ['en', 'half a mile walk and a 10-15 min swim', 'Walking and Swimming', 25],
  ['de', 'ein Spaziergang', 'Gehen', 30],
  ['en', '30 min jog, yoga 15 min', 'Jogging and Yoga', 45],
  ['en', 'cycled 10 miles, then 15 min of weights', 'Cycling and Weights', 63],
  ['en', 'gym 1h weights then 15 min treadmill', 'Gym and Treadmill', 75],
  ['en', 'danced all night, like 3 hours', 'Dancing', 180],
  ['es', 'caminar 1 hora y media', 'Caminar', 90],
  ['ar', 'كرة قدم ساعة ونصف', 'كرة قدم', 90],
  ['ja', 'ヨガ1時間半', 'ヨガ', 90],
  ['tr', 'yarım saat ip atladım', 'İp Atlama', 30],
  // Unknown activities
  ['en', '45 min cycling and 20 min qwerty'],
  ['en', 'qwerty 20 min'],
  ['en', '25 hours running'],
])('estimates in %s: %s', (language, text, activityName, durationInMinutes) => {
  const estimate = estimateActivity({ text, language });
  if (activityName) expect(estimate).toMatchObject({ activityName, durationInMinutes });
  else expect(estimate).toBeUndefined();
});
