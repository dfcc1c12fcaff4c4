import { toDayKey } from '@/app/state/dates';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { CalorieSummary } from '../CalorieSummary/CalorieSummary';
import { GoalBanner } from '../GoalBanner/GoalBanner';

interface GoalSummaryProps {
  selectedDate: string;
  today: string;
  shouldDeferAnimation: boolean;
  onGoalPress: () => void;
}

/** Calories of the day. A banner explains increased goals, until the user closes it for good. */
export function GoalSummary({
  selectedDate,
  today,
  shouldDeferAnimation,
  onGoalPress,
}: GoalSummaryProps) {
  const dispatch = useAppDispatch();
  const { calorieNorm, lastGoalTooltipClosedDate } = useAppSelector(
    Selectors.UserProperties.getState,
  );
  const todaysGoal = useAppSelector(state => Selectors.Global.selectDCIForDate(state, today));
  const isToday = selectedDate === today;
  const openGoal = withHapticTap(onGoalPress);

  const closeBanner = () =>
    dispatch(Actions.UserProperties.update({ lastGoalTooltipClosedDate: toDayKey() }));

  return (
    <>
      <CalorieSummary
        selectedDate={selectedDate}
        isGoalInfoVisible={isToday && todaysGoal !== calorieNorm}
        shouldDeferAnimation={shouldDeferAnimation}
        onGoalPress={openGoal}
      />
      {isToday && todaysGoal > calorieNorm && !lastGoalTooltipClosedDate && (
        <GoalBanner onPress={openGoal} onClose={closeBanner} />
      )}
    </>
  );
}
