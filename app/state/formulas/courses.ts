import { UsageTarget } from '@/app/state/userProperties/enums';

/** What a goal does to the weight. */
export enum Course {
  lose = 'loseWeight',
  gain = 'gainWeight',
  keep = 'maintainCurrentWeight',
}

const COURSES: Record<UsageTarget, Course> = {
  [UsageTarget.loseWeight]: Course.lose,
  [UsageTarget.gainWeight]: Course.gain,
  [UsageTarget.buildMuscle]: Course.gain,
  [UsageTarget.maintainCurrentWeight]: Course.keep,
  [UsageTarget.eatMindfully]: Course.keep,
  [UsageTarget.somethingElse]: Course.keep,
};

/** Without a goal, people are taken to want to lose some. */
export const getCourse = (goal: UsageTarget = UsageTarget.loseWeight): Course =>
  COURSES[goal] ?? Course.lose;
