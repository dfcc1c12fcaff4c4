/*
 * Offers buttons for testing: returning to the onboarding, filling the store with sample data, and
 * changing developer flags. Everything goes through the Redux dispatch, which is also handed to
 * the seeders. Nothing is rendered unless DevModeUtils allows it.
 */
import { seedTestingData } from '@/app/state/meals/seedTestingData';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { DevButtons } from '@/app/ui/developer/DevButtons';
import { DevModeUtils } from '@/app/ui/developer/DevModeUtils';
import {
  PhysicalActivitiesTestingData,
  StepsTestingData,
  WeightsTestingData,
} from '@/app/ui/developer/seeders';

export function DeveloperRows() {
  const dispatch = useAppDispatch();
  const { devShowAdvancedNutrients } = useAppSelector(Selectors.UserProperties.getState);
  // Has to stay below the hooks, which React requires in the same order on every render. The
  // selector above also causes a new render when the user properties change, so the check is then
  // repeated.
  if (!DevModeUtils.shouldShowDevButtons()) return null;

  // Meals are seeded by days, the next three kinds of data by number of records, and water takes
  // no size. The shorter button passes 14 days and 200 records, the longer one 700 of both.
  function addSampleData(days: number, records: number) {
    seedTestingData(dispatch, days);
    WeightsTestingData.seedTestingData(dispatch, records);
    StepsTestingData.seedTestingData(dispatch, records);
    PhysicalActivitiesTestingData.seedTestingData(dispatch, records);
    dispatch(Actions.Water.setTestingData());
  }

  return (
    <DevButtons
      buttons={[
        { title: 'Вернуться на онбординг', onPress: () => dispatch(Actions.Root.reset()) },
        { title: 'Заполнить тестовыми данными', onPress: () => addSampleData(14, 200) },
        {
          title: `Показать дополнительные нутриенты: ${!!devShowAdvancedNutrients}`,
          // A missing flag counts as off: the title shows false, and the first press stores true.
          onPress: () =>
            dispatch(
              Actions.UserProperties.update({
                devShowAdvancedNutrients: !devShowAdvancedNutrients,
              }),
            ),
        },
        { title: 'Заполнить тестовыми данными 2 года', onPress: () => addSampleData(700, 700) },
        {
          title: 'Выключить dev-режим в проде',
          onPress: () => dispatch(Actions.UserProperties.update({ devModeUnlocked: false })),
        },
      ]}
    />
  );
}
