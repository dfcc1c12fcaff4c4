import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, TextInput, View } from 'react-native';
import { sanitizeDigits, useAutoFocus } from '@/app/ui/fields';
import { FlowPage, PageHeader, type PageProps } from '@/app/ui/pageEngine';
import { useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { type OnboardingData } from '../../answers/OnboardingData';
import { formatValue } from './formatValue';

const DEFAULT_GOAL = 10_000;
const MAX_DIGITS = 5;
/** All digits fit into a narrow window. */
const LARGEST = 1.5;

/** How many steps a day the person wants to walk. */
export function OnboardingPageStepGoal({
  onboardingData: { stepGoal },
  updateOnboardingData,
}: PageProps<Pick<OnboardingData, 'stepGoal'>>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const size = useAutoSizeStyle({ maxFontScale: LARGEST });
  const field = useRef<TextInput>(null);
  const description = t('shortOnboarding.stepGoal.description');
  const write = (digits: string | number) => formatValue(String(digits), description);
  const [text, setText] = useState(() => write(stepGoal ?? DEFAULT_GOAL));

  const storeDefault = useEffectEvent(() => {
    if (stepGoal === undefined) updateOnboardingData({ stepGoal: DEFAULT_GOAL });
  });
  useEffect(() => storeDefault(), []);
  useAutoFocus(field);

  function handleChange(typed: string) {
    const digits = sanitizeDigits(typed, MAX_DIGITS);
    setText(write(digits));
    if (digits) updateOnboardingData({ stepGoal: Number(digits) });
  }

  return (
    <FlowPage isBottomAligned>
      <PageHeader title={t('shortOnboarding.stepGoal.title')} description={description} />
      <View style={styles.middle}>
        <TextInput
          ref={field}
          accessibilityLabel={t('shortOnboarding.stepGoal.title')}
          inputMode="numeric"
          placeholder={write(DEFAULT_GOAL)}
          placeholderTextColor={colors.textSecondary}
          selectionColor={colors.text}
          value={text}
          onChangeText={handleChange}
          style={[size(styles.input), { color: colors.text, borderColor: colors.highlight }]}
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
