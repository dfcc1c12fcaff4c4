/*
 * Offers the diets of `DIETS` as a list in which exactly one item is selected. A choice is saved
 * at once: `choose` writes it to the store, reports the update and sets the user property for
 * analytics. The stored diet then determines the selected item on the next render.
 */
import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { AnalyticsSettingsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { onboardingDietTypeEmoji } from '@/app/state/userProperties/foodEmoji';
import { PageTitle } from '@/app/ui/bars';
import { Page } from '@/app/ui/page/Page';
import { SelectionGroup, ToggleButton } from '@/app/ui/selection';
import { Typography, useTheme } from '@/app/ui/theme';
import { type Diet, DIETS } from './diets';

/** Selects the diet. Currently, no screen opens it: the settings use the menu of `DietRow`. */
export function DietTypeScreen() {
  const { t } = useTranslation();
  const colors = useTheme();
  const dispatch = useAppDispatch();
  const { dietType } = useAppSelector(Selectors.UserProperties.getState);
  // `DIETS` leaves out the custom diet, so a user who has one sees the first diet selected here.
  // The type of `DIETS` guarantees a first item.
  const selected = DIETS.find(({ value }) => value === dietType) ?? DIETS[0];

  // The empty dependency list reports the screen once per mount and not after each choice.
  useEffect(() => AnalyticsEvents.Settings.shown('Diet'), []);

  function choose([diet]: Diet[]) {
    // Skips an empty selection and a diet that is already stored, so neither causes an update or
    // an event. The comparison uses the stored diet, not `selected`: with a custom diet, choosing
    // the first item still counts as a change.
    if (!diet || diet.value === dietType) return;
    dispatch(Actions.UserProperties.update({ dietType: diet.value }));
    AnalyticsEvents.Settings.action(AnalyticsSettingsAction.dietUpdated, [diet.value]);
    AnalyticsEvents.setUserProperties({ diet: diet.value });
  }

  return (
    <Page bar={scrollY => <PageTitle title={t('dietType')} translationY={scrollY} />}>
      <Text style={[styles.hint, { color: colors.textSecondary }]}>
        {t('onboarding.pagesUpdated.dietType.description')}
      </Text>
      <SelectionGroup
        singleSelection
        userCanUnselectItem={false}
        ItemComponent={ToggleButton}
        data={DIETS}
        getItemData={({ value, key }) => ({
          title: t(`onboarding.pagesUpdated.dietType.${key}.title`),
          description: t(`onboarding.pagesUpdated.dietType.${key}.description`),
          emoji: onboardingDietTypeEmoji[value],
          withCheckmark: true,
        })}
        selectedValues={[selected]}
        onChangeSelection={choose}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  hint: { ...Typography.Subheadline15Regular, textAlign: 'center', marginTop: 8, marginBottom: 24 },
});
