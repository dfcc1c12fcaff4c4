import { StyleSheet, View } from 'react-native';
import { useTranslation } from 'react-i18next';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { type SharedValue } from 'react-native-reanimated';
import { MealScreenState } from '@/app/state/meals/types';
import { Selectors } from '@/app/state/redux';
import { useAppSelector } from '@/app/state/store';
import { Icons } from '@/app/ui/icons';
import { useIsTestLayout } from '../useIsTestLayout';
import { type MealRoute } from '../visit';
import { TopButton } from './TopButton';
import { useCloseMeal } from './useCloseMeal';

interface TopButtonsProps {
  route: MealRoute;
  translationY: SharedValue<number>;
}

function useTopButtonsStyles(isTestLayout: boolean) {
  const { top } = useSafeAreaInsets();

  return StyleSheet.create({
    bar: {
      position: 'absolute',
      top,
      left: 16,
      right: 16,
      height: isTestLayout ? 60 : 56,
      paddingTop: isTestLayout ? 12 : 8,
      flexDirection: 'row',
      justifyContent: 'space-between',
      alignItems: 'flex-start',
    },
  });
}

export function TopButtons({ route, translationY }: TopButtonsProps) {
  const { t } = useTranslation();
  const isTestLayout = useIsTestLayout();
  const styles = useTopButtonsStyles(isTestLayout);
  const { mealScreenState } = useAppSelector(Selectors.MealState.getState);
  const isShown =
    mealScreenState === MealScreenState.result || mealScreenState === MealScreenState.edit;
  const look = { translationY, lightTheme: isTestLayout && isShown };
  const close = useCloseMeal(route);

  return (
    <View pointerEvents="box-none" style={styles.bar}>
      <TopButton
        {...look}
        Icon={Icons.px24.Xmark15Semibold}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        onPress={close}
      />
    </View>
  );
}
