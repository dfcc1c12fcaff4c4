import { UsageTarget } from '@/app/state/userProperties/enums';

const KEEPING = [
  UsageTarget.maintainCurrentWeight,
  UsageTarget.eatMindfully,
  UsageTarget.somethingElse,
];

const GAINING = [UsageTarget.gainWeight, UsageTarget.buildMuscle];

/** What a goal does to the weight. Without a goal, people are taken to want to lose some. */
export enum Course {
  lose = 'loseWeight',
  gain = 'gainWeight',
  keep = 'maintainCurrentWeight',
}

export function getCourse(goal?: UsageTarget): Course {
  if (goal && KEEPING.includes(goal)) return Course.keep;
  return goal && GAINING.includes(goal) ? Course.gain : Course.lose;
}
