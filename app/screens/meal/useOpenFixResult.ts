import { useNavigation } from '@react-navigation/native';
import { useMealSession } from '@/app/state/meals/MealSession';
import { MealScreenState } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { type MealNavigation } from './mealNavigation';

/** Opens a sheet for correcting the meal, which is then recognized again. */
export function useOpenFixResult() {
  const navigation = useNavigation<MealNavigation>();
  const { getMealState, changeMeal } = useMealSession();

  return function openFixResult(title?: string, comment?: string) {
    navigation.navigate(NavigatorScreens.FixResult, {
      photoUri: getMealState().photo,
      title,
      comment,
      onType: typed =>
        changeMeal(
          Actions.MealState.update({ sheetInput: typed ? { comment: typed, title } : undefined }),
        ),
      onSubmit(correction) {
        // If the last recognition failed, its correction hasn't been applied yet.
        const scanComment = [getMealState().scanComment, correction].filter(Boolean).join('\n');
        changeMeal(
          Actions.MealState.update({ mealScreenState: MealScreenState.analyzing, scanComment }),
        );
      },
    });
  };
}
