import { use } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { announce } from '@/platform/alerts/announce';
import { KeepAppOpenNotice, showTesterAlert } from '@/app/screens/recognition';
import { Icons } from '@/app/ui/icons';
import { RichText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { ToastContext } from '@/app/ui/toasts';
import { type MealFormValues } from './mealFormValues';
import { IngredientAnalyzingAnimation } from './IngredientAnalyzingAnimation';
import { useCaloriesByIngredient } from './useCaloriesByIngredient';

interface IngredientAnalyzingContentProps {
  formValues: MealFormValues;
  /** Whether an existing ingredient was renamed. Its old nutrition values are then ignored. */
  isIngredientRenaming: boolean;
  onAnalyzed: (formValues: MealFormValues) => void;
  backToEdit: () => void;
}

/** Replaces the form while the recognition service calculates the nutrition values. */
export function IngredientAnalyzingContent({
  formValues,
  isIngredientRenaming,
  onAnalyzed,
  backToEdit,
}: IngredientAnalyzingContentProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { toast } = use(ToastContext);
  const { bottom } = useSafeAreaInsets();

  useCaloriesByIngredient(formValues, isIngredientRenaming, {
    onSuccess(analyzed) {
      // Announces only the calories: the name is the title of the form that follows.
      announce(t('kcal', { count: Math.round(analyzed.macros.kcal ?? 0) }));
      onAnalyzed(analyzed);
      backToEdit();
    },
    onFailure({ errorMessage, failure }) {
      AnalyticsEvents.Magic.shown('Scan Ingredient Failed');
      showTesterAlert(errorMessage);
      toast({
        // Without `failure` the service has responded, so the name must be invalid.
        message: t(failure ?? 'mealEdit.invalidValueEntered'),
        Icon: Icons.px24.FaceScreaming,
        backgroundColor: colors.error,
      });
      backToEdit();
    },
  });

  return (
    <View style={[styles.box, { paddingBottom: bottom + 16 }]}>
      <View accessible role="progressbar" aria-label={formValues.name} style={styles.middle}>
        <IngredientAnalyzingAnimation />
        <RichText
          text={t('mealEdit.calculatingNutritionFor', { title: '{{title}}' })}
          values={{ title: formValues.name.trim() }}
          tags={{ yellow: { color: colors.textHighlight } }}
          style={[styles.title, { color: colors.text }]}
        />
      </View>
      <KeepAppOpenNotice />
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flex: 1, alignItems: 'center', paddingHorizontal: 24 },
  middle: { flex: 1, justifyContent: 'center', alignItems: 'center', gap: 40 },
  title: { ...Typography.Title24Medium, textAlign: 'center', marginHorizontal: 16 },
});
