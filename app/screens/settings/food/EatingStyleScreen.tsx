/*
 * Offers the eating styles as a list in which exactly one item is selected. `choose` saves the
 * style at once and reports it to analytics. It also touches the allergies, because
 * `NutritionGoals` decides from both values whether it shows the food preferences.
 */
import { useTranslation } from 'react-i18next';
import { AnalyticsSettingsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { EatingStyle, FoodAllergy } from '@/app/state/userProperties/enums';
import { onboardingFoodPreferencesEmoji } from '@/app/state/userProperties/foodEmoji';
import { PageTitle } from '@/app/ui/bars';
import { Page } from '@/app/ui/page/Page';
import { SelectionGroup, ToggleButton } from '@/app/ui/selection';

/**
 * The items come straight from the enum, so a style added there appears here and needs a title and
 * an emoji.
 */
const STYLES = Object.values(EatingStyle);

export function EatingStyleScreen() {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const { eatingStyle, foodAllergies = [] } = useAppSelector(Selectors.UserProperties.getState);
  // A missing or unknown stored style is shown as "Everything".
  const selected = STYLES.find(style => style === eatingStyle) ?? EatingStyle.everything;

  // The default covers an empty selection, which saves the current style again.
  function choose([style = selected]: EatingStyle[]) {
    // With an empty list, selecting "Everything" could hide this setting in `NutritionGoals`.
    const allergies = foodAllergies.length > 0 ? foodAllergies : [FoodAllergy.none];
    // Both values go into one update, so no render sees the new style with an empty list of
    // allergies. Stored allergies are kept as they are.
    dispatch(Actions.UserProperties.update({ eatingStyle: style, foodAllergies: allergies }));
    // Only the style is reported, even if the update also filled in "None" for the allergies.
    AnalyticsEvents.Settings.action(AnalyticsSettingsAction.eatingStyleUpdated, [style]);
    AnalyticsEvents.setUserProperties({ eatingStyle: style });
  }

  return (
    <Page
      bar={scrollY => (
        <PageTitle title={t('foodPreferences.eatingStyle.title')} translationY={scrollY} />
      )}
      contentStyle={{ paddingTop: 8 }}
    >
      <SelectionGroup
        singleSelection
        userCanUnselectItem={false}
        ItemComponent={ToggleButton}
        data={STYLES}
        getItemData={style => ({
          title: t(`foodPreferences.eatingStyle.${style}`),
          emoji: onboardingFoodPreferencesEmoji[style],
          withCheckmark: true,
        })}
        selectedValues={[selected]}
        onChangeSelection={choose}
      />
    </Page>
  );
}
