/*
 * Lets the user type a daily step goal that is formatted while typing. The field keeps its own
 * text, and each non-empty input is also saved as a number. The default is shown at once and saved
 * after mounting, so continuing without typing still stores a goal. The thousands separator comes
 * from the translated description, which keeps the field consistent with the text above it.
 */
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { sanitizeDigits, useAutoFocus } from '@/app/ui/fields';
import { FlowPage, PageHeader, type PageProps } from '@/app/ui/pageEngine';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { type OnboardingData } from '../../answers/OnboardingData';
import { formatValue } from './formatValue';

const DEFAULT_STEP_GOAL = 10_000;
/**
 * Limits the goal to 99,999.
 */
const MAX_DIGITS = 5;
/** The largest scale at which all digits fit into a narrow window. */
const MAX_FONT_SCALE = 1.5;

export function OnboardingPageStepGoal({
  onboardingData: { stepGoal },
  updateOnboardingData,
}: PageProps<Pick<OnboardingData, 'stepGoal'>>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const autoSize = useAutoSizeStyle({ maxFontScale: MAX_FONT_SCALE });
  const field = useRef<TextInput>(null);
  const description = t('shortOnboarding.stepGoal.description');
  // Accepts the saved number as well as typed digits. With “10.000” in the description, 8500
  // becomes “8.500”.
  const formatGoal = (digits: string | number) => formatValue(String(digits), description);
  // Kept apart from the saved goal, because the field can be empty while the goal can't. The
  // initial value is computed on the first render only.
  const [text, setText] = useState(() => formatGoal(stepGoal ?? DEFAULT_STEP_GOAL));

  // Leaves an existing goal alone, including 0. As an effect event, it reads the current props
  // without being a dependency of the effect.
  const saveDefault = useEffectEvent(() => {
    if (stepGoal === undefined) updateOnboardingData({ stepGoal: DEFAULT_STEP_GOAL });
  });
  useEffect(() => saveDefault(), []);
  useAutoFocus(field);

  function handleChange(input: string) {
    // The input still contains the separators of the formatted text, so it is reduced to digits
    // before it is formatted again.
    const digits = sanitizeDigits(input, MAX_DIGITS);
    setText(formatGoal(digits));
    // Clearing the field shows the placeholder and keeps the last saved goal, because `Number('')`
    // would save 0.
    if (digits) updateOnboardingData({ stepGoal: Number(digits) });
  }

  return (
    <FlowPage isLowered>
      <PageHeader title={t('shortOnboarding.stepGoal.title')} description={description} />
      <View style={styles.middle}>
        <TextInput
          ref={field}
          accessibilityLabel={t('shortOnboarding.stepGoal.title')}
          inputMode="numeric"
          placeholder={formatGoal(DEFAULT_STEP_GOAL)}
          placeholderTextColor={colors.textSecondary}
          selectionColor={colors.text}
          value={text}
          onChangeText={handleChange}
          style={[autoSize(styles.input), { color: colors.text, borderColor: colors.highlight }]}
        />
        <Text style={[styles.unit, { color: colors.textSecondary }]}>
          {t('shortOnboarding.stepGoal.unit')}
        </Text>
      </View>
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: 16, paddingHorizontal: 12 },
  input: {
    ...Typography.Rounded40Bold,
    minHeight: 56,
    padding: 0,
    borderBottomWidth: 2,
    textAlign: 'center',
    outlineWidth: 0,
  },
  unit: { ...Typography.Callout16Regular, textAlign: 'center' },
});
