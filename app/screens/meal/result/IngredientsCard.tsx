import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useMealState } from '@/app/state/meals/MealSession';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { getCardStyles } from './getCardStyles';
import { getIngredientValues } from './getIngredientValues';
import { IngredientItem } from './IngredientItem';
import { useCurrentMeal } from './useCurrentMeal';

interface IngredientsCardProps {
  onIngredientPress: (index: number) => void;
  onIngredientRevert: (index: number) => void;
  onAdd: () => void;
}

function useIngredientsCardStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    ...getCardStyles(colors),
    heading: { marginTop: 20, marginHorizontal: 24 },
    add: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'center',
      gap: 8,
      height: 64,
      marginTop: 4,
      marginHorizontal: 12,
      marginBottom: 12,
      paddingHorizontal: 12,
      borderRadius: 20,
      backgroundColor: colors.background,
    },
    addText: { ...Typography.Body17Semibold, color: colors.text, flexShrink: 1 },
  });
}

export function IngredientsCard({
  onIngredientPress,
  onIngredientRevert,
  onAdd,
}: IngredientsCardProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useIngredientsCardStyles();
  const { ingredients = [] } = useCurrentMeal();
  const { ingredientIdsForDelete: deletedIndexes } = useMealState();

  return (
    <View style={styles.card}>
      <Text accessibilityRole="header" style={[styles.title, styles.heading]}>
        {t('meal.ingredients')}
      </Text>
      {ingredients.map((ingredient, index) => (
        <IngredientItem
          key={`${ingredient.name}-${index}`}
          {...getIngredientValues(ingredient)}
          index={index}
          isDeleted={deletedIndexes.includes(index)}
          isSeparatorHidden={index === ingredients.length - 1}
          onPress={onIngredientPress}
          onRevert={onIngredientRevert}
        />
      ))}
      <PressableScale
        accessibilityLabel={t('meal.addNewIngredient')}
        withHaptic
        onPress={onAdd}
        style={[styles.add, !ingredients.length && { marginTop: 16 }]}
      >
        <Icons.px24.Plus fill={colors.text} />
        <Text style={styles.addText}>{t('meal.addNewIngredient')}</Text>
      </PressableScale>
    </View>
  );
}
