import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { AnalyticsWeightAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { offerSaferGoal } from '@/app/ui/alerts/SaferGoalDialog';
import { PageTitle } from '@/app/ui/bars';
import { ActionButton } from '@/app/ui/buttons';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { Page } from '@/app/ui/page/Page';
import { NumericPicker, WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers';
import { Typography, useTheme } from '@/app/ui/theme';
import { getTargetWeightUpdate } from './getTargetWeightUpdate';

/** The initial value if no weight of the user is known. */
const DEFAULT_WEIGHT_KG = 70;

export function TargetWeight({
  navigation,
  route,
}: ScreenProps<typeof NavigatorScreens.TargetWeight>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const dispatch = useAppDispatch();
  const today = useTodayDate();
  const { isMetric, targetWeight, weight } = useAppSelector(Selectors.UserProperties.getState);
  const latestWeight = useAppSelector(state =>
    Selectors.Weights.selectCurrentWeight(state, today),
  )?.value;
  const toDisplayWeight = (kilograms: number) => WeightUtils.toDisplayWeight(kilograms, isMetric);
  const toKilograms = (displayWeight: number) => WeightUtils.toKilograms(displayWeight, isMetric);
  // Rounded like the picker's values, except for an existing target.
  const [selectedWeight, setSelectedWeight] = useState(
    () =>
      targetWeight ??
      toKilograms(
        toDisplayWeight(Math.min(latestWeight ?? weight ?? DEFAULT_WEIGHT_KG, WEIGHT_MAX)),
      ),
  );

  function save() {
    // Ignore presses while the screen closes.
    if (!navigation.isFocused()) return;
    if (selectedWeight !== targetWeight) {
      const from = route.params?.openedFrom === 'settings' ? 'settings' : 'feature';
      AnalyticsEvents.Weight.action(AnalyticsWeightAction.changeTarget, { from });
    }
    dispatch(
      Actions.UserProperties.update(getTargetWeightUpdate(store.getState(), selectedWeight)),
    );
    navigation.goBack();
    offerSaferGoal();
  }

  return (
    <Page
      bar={scrollY => <PageTitle title={t('weightGoal')} translationY={scrollY} />}
      footer={<ActionButton title={t('settings.calorieGoal.save')} onPress={save} />}
    >
      <Text style={[styles.hint, { color: colors.textSecondary }]}>
        {t('thisWillMakeItEasierToTrackYourProgress')}
      </Text>
      <NumericPicker
        // Remounts the picker if the unit is changed in another browser tab.
        key={String(isMetric)}
        accessibilityLabel={t('weightGoal')}
        isFractional
        minValue={toDisplayWeight(WEIGHT_MIN)}
        maxValue={toDisplayWeight(WEIGHT_MAX)}
        initialValue={toDisplayWeight(selectedWeight)}
        description={WeightUtils.getUnit(t, isMetric)}
        onSelected={value => setSelectedWeight(toKilograms(value))}
        style={styles.picker}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  hint: { ...Typography.Subheadline15Regular, textAlign: 'center', marginTop: 8 },
  picker: { marginVertical: 'auto' },
});
