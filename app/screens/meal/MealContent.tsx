import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { MealScreenState } from '@/app/state/meals/types';
import { AnalyzingContent } from './analysis/AnalyzingContent';
import { ScanFailedContent } from './analysis/ScanFailedContent';
import { MealResultSheet } from './result/MealResultSheet';
import { MealResultCards } from './result/MealResultCards';
import { getSelectedDate, type MealRoute } from './mealNavigation';

interface MealContentProps {
  route: MealRoute;
  state: MealScreenState;
  isCardLayout: boolean;
  onRetry: () => void;
}

const grow = { flexGrow: 1 };

export function MealContent({ route, state, isCardLayout, onRetry }: MealContentProps) {
  const selectedDate = getSelectedDate(route.params);
  const Result = isCardLayout ? MealResultCards : MealResultSheet;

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
