/*
 * Edits the daily calorie goal in a single numeric field. The input stays in local state as text
 * until `save` runs, from the button or from the keyboard. `save` compares the number with the
 * stored goal and the minimum, then either writes it to the store and leaves the screen, or has
 * `rejectGoal` restore the old value and explain why.
 */
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput, useWindowDimensions, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { AnalyticsSettingsAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { showAlert } from '@/platform/alerts/alert';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { PageTitle } from '@/app/ui/bars';
import { ActionButton } from '@/app/ui/buttons';
import { KeyboardAwareForm, sanitizeDigits } from '@/app/ui/fields';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { AutoSizeText, useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

/**
 * Passed to `sanitizeDigits` on each input. Four digits allow goals up to 9999.
 */
const MAX_DIGITS = 4;
/** The largest scale at which all digits fit into a narrow window. */
const MAX_FONT_SCALE = 1.5;

export function CalorieGoal({ navigation }: ScreenProps<typeof NavigatorScreens.CalorieGoal>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const { height } = useWindowDimensions();
  const dispatch = useAppDispatch();
  const { calorieNorm } = useAppSelector(Selectors.UserProperties.getState);
  const minGoal = useAppSelector(Selectors.Global.selectMinDCI);
  const autoSize = useAutoSizeStyle({ maxFontScale: MAX_FONT_SCALE });
  // Kept as text so that the field can be empty while the user types. The placeholder then shows
  // the stored goal.
  const [text, setText] = useState(String(calorieNorm));

  useEffect(() => AnalyticsEvents.Settings.shown('Calorie Goal'), []);

  // Puts the stored goal back into the field and keeps the screen open. Pressing save again then
  // closes the screen, because the goal is unchanged.
  function rejectGoal() {
    setText(String(calorieNorm));
    showAlert(
      t('settings.calorieGoal.alert.title'),
      t('settings.calorieGoal.alert.description'),
      [{ text: t('settings.calorieGoal.alert.gotIt') }],
      { cancelable: false },
    );
  }

  // With a stored goal of 2000 and a minimum of 1200, entering 1800 saves it and closes the
  // screen. Entering 1100 shows the alert and resets the field to 2000. An empty field or 2000
  // closes the screen without saving.
  function save() {
    // Ignore presses while the screen closes.
    if (!navigation.isFocused()) return;
    // An empty text becomes 0 here, so the condition below has to test `text` as well. Otherwise,
    // an empty field would count as a goal below the minimum.
    const goal = Number(text);
    if (text && goal !== calorieNorm) {
      // Checked only for a changed goal. A stored goal that is already below the minimum can thus
      // be left as it is, and the user can still close the screen with the button.
      if (goal < minGoal) return rejectGoal();
      AnalyticsEvents.Settings.action(AnalyticsSettingsAction.calorieGoalUpdated, { value: goal });
      dispatch(Actions.UserProperties.update({ calorieNorm: goal }));
    }
    // Reached after saving and when there is nothing to save, but not after a rejected goal.
    navigation.goBack();
  }

  return (
    <View style={[styles.screen, { backgroundColor: colors.card }]}>
      <PageTitle title={t('settings.calorieGoal.title')} />
      <KeyboardAwareForm
        paddingTop={24}
        bottomInset={bottom}
        hasTopFade={false}
        button={<ActionButton title={t('settings.calorieGoal.save')} onPress={save} />}
      >
        {/* The input starts at about a quarter of the window's height. */}
        <View style={{ minHeight: height * 0.26 - 24 }}>
          <View style={[styles.card, { backgroundColor: colors.background }]}>
            <Icons.px24.YellowInfo style={styles.info} />
            <AutoSizeText
              reservedWidth={64}
              charWidth={0.62}
              style={[styles.advice, { color: colors.text }]}
            >
              {t('settings.calorieGoal.description')}
            </AutoSizeText>
          </View>
        </View>
        <View style={styles.field}>
          <TextInput
            accessibilityLabel={t('settings.calorieGoal.title')}
            autoFocus
            inputMode="numeric"
            placeholder={String(calorieNorm)}
            placeholderTextColor={colors.textSecondary}
            selectionColor={colors.highlight}
            value={text}
            onChangeText={input => setText(sanitizeDigits(input, MAX_DIGITS))}
            onSubmitEditing={save}
            style={[autoSize(styles.input), { color: colors.text, borderColor: colors.highlight }]}
          />
          <Text style={[styles.unit, { color: colors.textSecondary }]}>
            {t('settings.calorieGoal.kcalDay')}
          </Text>
        </View>
      </KeyboardAwareForm>
    </View>
  );
}

/**
 * The padding and the outline of the input are set to zero because platforms add their own. The
 * bottom border alone marks the field.
 */
const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { borderRadius: 20, padding: 16, paddingTop: 20 },
  info: { position: 'absolute', top: -12, alignSelf: 'center' },
  advice: { ...Typography.Subheadline15Regular, textAlign: 'center' },
  field: { alignItems: 'center', gap: 8, paddingTop: 16, paddingHorizontal: 24 },
  input: {
    ...Typography.Rounded40Semibold,
    alignSelf: 'stretch',
    minHeight: 56,
    padding: 0,
    borderBottomWidth: 2,
    textAlign: 'center',
    outlineWidth: 0,
  },
  unit: Typography.Subheadline15Regular,
});
