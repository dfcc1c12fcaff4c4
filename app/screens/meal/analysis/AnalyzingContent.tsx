import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useMealState } from '@/app/state/meals/MealVisit';
import { MealScreenState } from '@/app/state/meals/types';
import { Typography, useTheme } from '@/app/ui/theme';
import { Loader } from './Loader';
import { RecogniseMeal } from './RecogniseMeal';

function useAnalyzingContentStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    box: { flexGrow: 1, justifyContent: 'space-between', gap: 24 },
    loader: { marginTop: 80 },
    note: {
      alignSelf: 'center',
      paddingVertical: 8,
      paddingHorizontal: 16,
      borderRadius: 999,
      backgroundColor: colors.ground,
    },
    noteText: {
      ...Typography.Footnote13Regular,
      color: colors.textQuiet,
      textAlign: 'center',
    },
  });
}

/** What there is to see while the meal is recognised, from the moment that the screen opens. */
export function AnalyzingContent() {
  const { t } = useTranslation();
  const styles = useAnalyzingContentStyles();
  const { mealScreenState } = useMealState();

  return (
    <View style={styles.box}>
      <Loader style={styles.loader} />
      <View style={styles.note}>
        <Text style={styles.noteText}>{t('meal.pleaseDontCloseApp')}</Text>
      </View>
      {mealScreenState === MealScreenState.analyzing && <RecogniseMeal />}
    </View>
  );
}
