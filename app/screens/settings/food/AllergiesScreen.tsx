/*
 * Lets the user select several allergies or "None", which excludes the others. Each change is
 * saved at once, without a button: `choose` updates the store and then reports the same list to
 * analytics. The store feeds the selection back into the group.
 */
import { useTranslation } from 'react-i18next';
import { AnalyticsSettingsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { FoodAllergy } from '@/app/state/userProperties/enums';
import { PageTitle } from '@/app/ui/bars';
import { Page } from '@/app/ui/page/Page';
import { SelectionGroup, ToggleButton } from '@/app/ui/selection';

/**
 * Serves as the item that can only be selected alone and as the replacement for an empty list.
 */
const NONE = [FoodAllergy.none];

export function AllergiesScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { foodAllergies } = useAppSelector(Selectors.UserProperties.getState);

  function choose(selected: FoodAllergy[]) {
    // Deselecting the last allergy passes an empty list, which is stored as "None". An empty list
    // could hide the food preferences in `NutritionGoals`, and with them the way back to this
    // screen.
    const allergies = selected.length > 0 ? selected : NONE;
    dispatch(Actions.UserProperties.update({ foodAllergies: allergies }));
    AnalyticsEvents.Settings.action(AnalyticsSettingsAction.allergiesUpdated, allergies);
    AnalyticsEvents.setUserProperties({ foodAllergies: allergies });
  }

  return (
    <Page
      bar={scrollY => (
        <PageTitle title={t('foodPreferences.allergies.title')} translationY={scrollY} />
      )}
      contentStyle={{ paddingTop: 8 }}
    >
      <SelectionGroup
        singleSelectionItems={NONE}
        ItemComponent={ToggleButton}
        data={Object.values(FoodAllergy)}
        getItemData={allergy => ({
          title: t(`foodPreferences.allergies.${allergy === FoodAllergy.none ? 'none' : allergy}`),
        })}
        selectedValues={foodAllergies.length > 0 ? foodAllergies : NONE}
        onChangeSelection={choose}
      />
    </Page>
  );
}
