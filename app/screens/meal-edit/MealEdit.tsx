import { useEffect, useEffectEvent, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Keyboard, StyleSheet, View } from 'react-native';
import Animated, { FadeIn, FadeOut } from 'react-native-reanimated';
import { isAndroid } from '@/platform/os';
import { MealSessionContext, useMealState, useMealSession } from '@/app/state/meals/MealSession';
import { type MealState } from '@/app/state/meals/mealState';
import { type MealRecord } from '@/app/state/meals/types';
import { Actions } from '@/app/state/redux';
import { CloseButton, RoundButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import {
  type MealEditParams,
  MealEditScreenMode,
  type ScreenProps,
} from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { useTheme } from '@/app/ui/theme';
import { useIsCardLayout } from '@/app/state/meals/useIsCardLayout';
import {
  isChanged,
  isComplete,
  isRenamed,
  type MealFormValues,
  NEW_INGREDIENT,
  toFormValues,
} from './mealFormValues';
import { IngredientAnalyzingContent } from './IngredientAnalyzingContent';
import { MealEditForm } from './MealEditForm';
import { useMealEditActions } from './useMealEditActions';
import { useMealEditAnalytics } from './useMealEditAnalytics';

function getInitialValues(
  meal: MealRecord | undefined,
  { mode, ingredientIndex = 0 }: MealEditParams,
) {
  const source = mode === MealEditScreenMode.meal ? meal : meal?.ingredients?.[ingredientIndex];
  return source && mode !== MealEditScreenMode.add ? toFormValues(source) : NEW_INGREDIENT;
}

/** Returns the form values from before a reload or restart. */
const getDraftValues = ({ sheetInput }: MealState) =>
  sheetInput && 'draft' in sheetInput ? (sheetInput.draft as MealFormValues) : undefined;

type MealEditProps = ScreenProps<typeof NavigatorScreens.MealEdit>;

/** Sheet for editing the open meal or one of its ingredients, or for adding one. */
export function MealEdit(props: MealEditProps) {
  const { visit: mealSessionId } = props.route.params;
  return (
    <MealSessionContext value={mealSessionId}>
      <MealEditGuard {...props} />
    </MealSessionContext>
  );
}

/** Closes the sheet if there is no meal, as after the browser's forward button. */
function MealEditGuard(props: MealEditProps) {
  const { navigation } = props;
  const { getMealState } = useMealSession();
  const hasMeal = !!useMealState().meal;

  const closeWithoutMeal = useEffectEvent(() => {
    if (!getMealState().meal) navigation.goBack();
  });
  useEffect(() => closeWithoutMeal(), []);

  return hasMeal && <EditSheet {...props} />;
}

function EditSheet({ route, navigation }: MealEditProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { params } = route;
  const { mode } = params;
  const { getMealState, changeMeal } = useMealSession();
  const [initialValues] = useState(() => getInitialValues(getMealState().meal, params));
  const [formValues, setFormValues] = useState(
    () => getDraftValues(getMealState()) ?? initialValues,
  );
  const [isAnalyzing, setAnalyzing] = useState(false);
  const { save, deleteIngredient } = useMealEditActions(params);
  const isCardLayout = useIsCardLayout();
  useMealEditAnalytics(params);

  const saveDraft = useEffectEvent((sheetInput: MealState['sheetInput']) =>
    changeMeal(Actions.MealState.update({ sheetInput })),
  );
  const hasChanges = isChanged(formValues, initialValues);
  useEffect(
    () => saveDraft(hasChanges ? { draft: formValues, sheet: params } : undefined),
    [formValues, hasChanges, params],
  );
  useEffect(() => () => saveDraft(undefined), []);

  function close() {
    Keyboard.dismiss();
    navigation.goBack();
  }

  function submit(isCalculated: boolean) {
    // Ignores a second press while the sheet is closing.
    if (!navigation.isFocused()) return;
    const needsAnalysis =
      mode === MealEditScreenMode.add
        ? !isComplete(formValues)
        : mode === MealEditScreenMode.ingredient && isCalculated && isRenamed(formValues);
    Keyboard.dismiss();
    if (needsAnalysis) return setAnalyzing(true);
    save(formValues, isCalculated);
    close();
  }

  return (
    <View style={[styles.sheet, { backgroundColor: colors.card }]}>
      <Animated.View
        key={isAnalyzing ? 'analyze' : 'edit'}
        entering={FadeIn}
        exiting={FadeOut}
        style={StyleSheet.absoluteFill}
      >
        {isAnalyzing ? (
          <IngredientAnalyzingContent
            formValues={formValues}
            isIngredientRenaming={mode === MealEditScreenMode.ingredient}
            onAnalyzed={setFormValues}
            backToEdit={() => setAnalyzing(false)}
          />
        ) : (
          <MealEditForm
            mode={mode}
            initialValues={initialValues}
            formValues={formValues}
            onChange={setFormValues}
            onSubmit={submit}
          />
        )}
      </Animated.View>
      {isCardLayout && mode === MealEditScreenMode.ingredient && !isAnalyzing && (
        <RoundButton
          Icon={Icons.px24.Trash}
          accessibilityLabel={t('accessibility.deleteLabel')}
          iconSize={20}
          backgroundColor={colors.background}
          hitSlop={8}
          style={styles.corner}
          onPress={() => {
            deleteIngredient();
            close();
          }}
        />
      )}
      <CloseButton onPress={isAnalyzing ? () => setAnalyzing(false) : close} />
    </View>
  );
}

// On Android the content has to round the sheet's corners itself.
const TOP_RADIUS = isAndroid() ? 32 : 0;

const styles = StyleSheet.create({
  corner: { position: 'absolute', top: 16, start: 16 },
  sheet: {
    flex: 1,
    borderTopStartRadius: TOP_RADIUS,
    borderTopEndRadius: TOP_RADIUS,
    overflow: 'hidden',
  },
});
