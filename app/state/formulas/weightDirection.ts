import { UsageTarget } from '@/app/state/userProperties/enums';

export enum WeightDirection {
  lose = 'loseWeight',
  gain = 'gainWeight',
  keep = 'maintainCurrentWeight',
}

const DIRECTIONS: Record<UsageTarget, WeightDirection> = {
  [UsageTarget.loseWeight]: WeightDirection.lose,
  [UsageTarget.gainWeight]: WeightDirection.gain,
  [UsageTarget.buildMuscle]: WeightDirection.gain,
  [UsageTarget.maintainCurrentWeight]: WeightDirection.keep,
  [UsageTarget.eatMindfully]: WeightDirection.keep,
  [UsageTarget.somethingElse]: WeightDirection.keep,
};

export const getWeightDirection = (goal: UsageTarget = UsageTarget.loseWeight): WeightDirection =>
  DIRECTIONS[goal] ?? WeightDirection.lose;
