import { StackActions, useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { toDayKey } from '@/app/state/dates';
import { useMealState } from '@/app/state/meals/MealSession';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import {
  MealInputDescribeMode,
  MealInputEntryMode,
  type MealInputEntryParams,
} from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useOpenFixResult } from '../useOpenFixResult';
import { closeMealScreen, type MealNavigation } from '../mealNavigation';

interface ScanFailedContentProps {
  selectedDate?: string;
  /** Repeats the request with the same photo, barcode or description. */
  onRetry: () => void;
}

function useScanFailedContentStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    box: { flexGrow: 1, alignItems: 'center', paddingTop: 8 },
    title: { ...Typography.Title24Medium, color: colors.text, textAlign: 'center', marginTop: 16 },
    description: {
      ...Typography.Body17Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      marginTop: 8,
      paddingHorizontal: 8,
    },
    actions: { alignSelf: 'stretch', gap: 8, marginTop: 'auto', paddingTop: 20 },
    hint: {
      ...Typography.Footnote13Regular,
      color: colors.textSecondary,
      textAlign: 'center',
      paddingHorizontal: 16,
      marginBottom: 4,
    },
  });
}

export function ScanFailedContent({ selectedDate, onRetry }: ScanFailedContentProps) {
  const { t } = useTranslation();
  const styles = useScanFailedContentStyles();
  const navigation = useNavigation<MealNavigation>();
  const { photo, meal, barcode, speechUserDescription, userDescription, scanComment, failure } =
    useMealState();
  const description = speechUserDescription ?? userDescription;

  const openFixResult = useOpenFixResult();

  const scanReason = barcode ? 'errorBanner.altDescription' : 'meal.scanFailedDescriptionV2';
  // With a meal, the first recognition succeeded and only its correction failed.
  const userText = description || (meal && scanComment);
  const reason = userText ? (failure ?? 'meal.descriptionNotUnderstood') : scanReason;

  const returnToMealInput = (params?: MealInputEntryParams) =>
    closeMealScreen(
      navigation,
      StackActions.replace(NavigatorScreens.MealInputEntry, {
        selectedDate: meal ? toDayKey(meal.datetime) : selectedDate,
        failedBarcode: barcode?.value,
        ...params,
      }),
    );

  function describeFood() {
    // With a photo or a previous result, the new text is added to the request.
    if (photo || meal) openFixResult();
    else {
      returnToMealInput({
        mode: MealInputEntryMode.describe,
        describeMode: MealInputDescribeMode.text,
        description,
      });
    }
  }

  return (
    <View style={styles.box}>
      <Icons.px64.Warning />
      <AutoSizeText accessibilityRole="header" style={styles.title}>
        {t('meal.scanFailedV2')}
      </AutoSizeText>
      <Text style={styles.description}>{t(reason)}</Text>
      <View style={styles.actions}>
        <ActionButton title={t('tryAgain')} onPress={onRetry} />
        <ActionButton
          title={t('meal.changePhoto')}
          variant={ActionButtonVariant.gray}
          onPress={() => returnToMealInput()}
        />
        <ActionButton
          title={t('meal.describeFood')}
          variant={ActionButtonVariant.gray}
          onPress={describeFood}
        />
        <Text style={styles.hint}>{t('meal.includeDetailsLikePortionSizeIngredients')}</Text>
      </View>
    </View>
  );
}
