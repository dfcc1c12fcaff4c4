/*
 * Draws the rows that lead to the weight goal and the nutrition goals. Nothing is edited here: the
 * target weight is read from the store, so the row shows the new value after it has been changed
 * on its own screen.
 */
import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { WeightUtils } from '@/app/state/body/WeightUtils';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { CustomRowButton } from '../rows/CustomRowButton';
import { RowGroup } from '../rows/RowGroup';

export function GoalRows({ onTitlePress }: { onTitlePress: () => void }) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  // An undefined target means that no goal is set, and the row then has no detail text. The
  // comparison is with undefined, so a zero would still be formatted. The unit setting comes from
  // the same state, so switching it updates the text too.
  const { targetWeight, isMetric } = useAppSelector(Selectors.UserProperties.getState);

  return (
    <RowGroup title={t('settings.healthData')} onTitlePress={onTitlePress}>
      <CustomRowButton
        Icon={Icons.px24.Weight}
        title={t('weightGoal')}
        detail={
          targetWeight === undefined
            ? undefined
            : WeightUtils.formatWeight(t, targetWeight, isMetric)
        }
        onPress={() =>
          navigation.navigate(NavigatorScreens.TargetWeight, { openedFrom: 'settings' })
        }
      />
      <CustomRowButton
        Icon={Icons.px24.Apple}
        title={t('nutritionGoals')}
        onPress={() => navigation.navigate(NavigatorScreens.NutritionGoals)}
      />
    </RowGroup>
  );
}
