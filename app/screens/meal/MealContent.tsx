import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { MealScreenState } from '@/app/state/meals/types';
import { AnalyzingContent } from './analysis/AnalyzingContent';
import { ScanFailedContent } from './analysis/ScanFailedContent';
import { EditContent } from './result/EditContent';
import { NewEditContent } from './result/NewEditContent';
import { getSelectedDate, type MealRoute } from './visit';

interface MealContentProps {
  route: MealRoute;
  state: MealScreenState;
  isTestLayout: boolean;
  onRetry: () => void;
}

const grow = { flexGrow: 1 };

/** What the state of the meal calls for; one view fades into the next. */
export function MealContent({ route, state, isTestLayout, onRetry }: MealContentProps) {
  const selectedDate = getSelectedDate(route.params);
  const Result = isTestLayout ? NewEditContent : EditContent;

  const views = {
    [MealScreenState.analyzing]: <AnalyzingContent />,
    [MealScreenState.scanFailed]: (
      <ScanFailedContent selectedDate={selectedDate} onRetry={onRetry} />
    ),
    [MealScreenState.result]: <Result route={route} />,
    [MealScreenState.edit]: <Result route={route} />,
  };

  return (
    <Animated.View key={state} entering={FadeIn} exiting={FadeOut} style={grow}>
      {views[state]}
    </Animated.View>
  );
}
