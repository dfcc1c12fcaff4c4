import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { AnalyticsWeightAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { Actions, Selectors } from '@/app/state/redux';
import { store, useAppDispatch, useAppSelector } from '@/app/state/store';
import { PageTitle } from '@/app/ui/bars';
import { ActionButton } from '@/app/ui/buttons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { Page } from '@/app/ui/page/Page';
import { NumericPicker, WEIGHT_MAX, WEIGHT_MIN } from '@/app/ui/pickers';
import { Typography, useTheme } from '@/app/ui/theme';
import { getTargetWeightUpdate } from './getTargetWeightUpdate';

/** For who has neither a goal nor a weight yet. */
const DEFAULT_WEIGHT_KG = 70;

/** The weight that the person wants to reach. */
export function TargetWeight({
  navigation,
  route,
}: ScreenProps<typeof NavigatorScreens.TargetWeight>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const dispatch = useAppDispatch();
  const { isMetric, targetWeight, weight } = useAppSelector(Selectors.UserProperties.getState);
  const latest = useAppSelector(Selectors.Weights.selectCurrentWeight)?.value;
  const toShown = (kilograms: number) => WeightUtils.getNumber(kilograms, isMetric);
  const toStored = (shown: number) => WeightUtils.weightToStore(shown, isMetric);
  // Without a goal the wheels' own beginning is the choice; an untouched goal stays as exact as it is.
  const [chosen, setChosen] = useState(
    () =>
      targetWeight ??
      toStored(toShown(Math.min(latest ?? weight ?? DEFAULT_WEIGHT_KG, WEIGHT_MAX))),
  );

  function save() {
    // The screen can still be pressed while it leaves.
    if (!navigation.isFocused()) return;
    if (chosen !== targetWeight) {
      const from = route.params?.openedFrom === 'settings' ? 'settings' : 'feature';
      AnalyticsEvents.Weight.action(AnalyticsWeightAction.changeTarget, { from });
    }
    dispatch(Actions.UserProperties.update(getTargetWeightUpdate(store.getState(), chosen)));
    navigation.goBack();
  }

  return (
    <Page
      bar={scrolled => <PageTitle title={t('weightGoal')} translationY={scrolled} />}
      footer={<ActionButton title={t('settings.calorieGoal.save')} onPress={save} />}
    >
      <Text style={[styles.hint, { color: colors.textSecondary }]}>
        {t('thisWillMakeItEasierToTrackYourProgress')}
      </Text>
      <NumericPicker
        // Another tab may change the unit meanwhile.
        key={String(isMetric)}
        accessibilityLabel={t('weightGoal')}
        isFractional
        minValue={toShown(WEIGHT_MIN)}
        maxValue={toShown(WEIGHT_MAX)}
        initialValue={toShown(chosen)}
        description={WeightUtils.getUnit(t, isMetric)}
        onSelected={value => setChosen(toStored(value))}
        style={styles.picker}
      />
    </Page>
  );
}

const styles = StyleSheet.create({
  hint: { ...Typography.Subheadline15Regular, textAlign: 'center', marginTop: 8 },
  picker: { marginVertical: 'auto' },
});
