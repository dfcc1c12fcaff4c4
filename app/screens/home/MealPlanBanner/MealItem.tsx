import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { View } from 'react-native';
import { type ResolvedPlanMeal } from '@/app/state/mealPlan/MealPlanGenerator';
import { PressableScale } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { HomeIcons, Icons } from '@/app/ui/icons';
import { usePlannedMealLabel } from '@/app/ui/mealRow/usePlannedMealLabel';
import { useMealItemStyles } from './MealItem.styles';

interface MealItemProps {
  meal: ResolvedPlanMeal;
  isLogged: boolean;
  nameFontSize: number;
  onPress: (meal: ResolvedPlanMeal) => void;
}

export function MealItem({ meal, isLogged, nameFontSize, onPress }: MealItemProps) {
  const { t } = useTranslation();
  const getLabel = usePlannedMealLabel();
  const styles = useMealItemStyles(isLogged, nameFontSize);

  return (
    <PressableScale
      accessibilityLabel={getLabel(meal, isLogged)}
      withHaptic
      onPress={() => onPress(meal)}
      style={styles.item}
      containerStyle={styles.container}
    >
      <View>
        <Image source={meal.image} style={styles.image} />
        <View style={styles.badge}>
          {isLogged && <View style={styles.checkmarkBackground} />}
          <View>{isLogged ? <Icons.px24.CheckmarkCircleGreen /> : <HomeIcons.PlusWhite />}</View>
        </View>
      </View>
      <FitText style={styles.slot}>{t(`mealPlan.slots.${meal.slot}`)}</FitText>
      <FitText style={styles.kcal}>{t('kcal', { count: meal.kcal })}</FitText>
    </PressableScale>
  );
}
