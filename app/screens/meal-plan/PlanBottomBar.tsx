/*
 * Lets the user start an offered plan or replace it with a new one, in a bar that floats over the
 * end of the list. Starting works once per mount and first notifies the parent, then accepts the
 * plan. Regenerating waits briefly behind a loading indicator, and the button is disabled
 * meanwhile or when no regenerations are left. Both actions are announced to screen readers.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator, Pressable, StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { announce, announceContentChange } from '@/platform/alerts/announce';
import { ActionButton } from '@/app/ui/buttons';
import { Haptics } from '@/app/ui/gestures/Haptics';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { type usePlan } from './usePlan';

interface PlanBottomBarProps {
  plan: ReturnType<typeof usePlan>;
  /**
   * Called before the plan is accepted, so the parent can prepare for the change.
   */
  onStart: () => void;
}

/** Plans are generated instantly. A short loading time makes the change noticeable. */
const REGENERATION_MS = 400;

export function PlanBottomBar({ plan, onStart }: PlanBottomBarProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const [isBusy, setBusy] = useState(false);
  // Kept in a ref so that unmounting can cancel a regeneration that is still waiting.
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  // A ref changes immediately, unlike state, so a second press before the next render is ignored
  // too.
  const isStarted = useRef(false);
  const canRegenerate = plan.regenerationsLeft > 0;
  const regenerationsText = t('mealPlan.regenerationsLeft', { count: plan.regenerationsLeft });

  useEffect(() => () => clearTimeout(timer.current), []);

  function start() {
    if (isStarted.current) return;
    isStarted.current = true;
    onStart();
    plan.accept();
    announce(t('accessibility.planStartedLabel'));
  }

  function regenerate() {
    Haptics.tap();
    setBusy(true);
    // The callback sees `plan` as it was when the button was pressed. A count of 1 therefore means
    // that none are left afterwards.
    timer.current = setTimeout(() => {
      plan.regenerate();
      setBusy(false);
      // After the last regeneration the button is disabled and loses the focus.
      const announceTitle = plan.regenerationsLeft > 1 ? announce : announceContentChange;
      announceTitle(t('mealPlan.title'));
    }, REGENERATION_MS);
  }

  // Touches beside the buttons reach the list below. The remaining count is left out of the label
  // and the text when it is 0.
  return (
    <View pointerEvents="box-none" style={[styles.bar, { paddingBottom: bottom }]}>
      <LinearGradient
        pointerEvents="none"
        colors={[withAlpha(colors.backgroundHome, 0), colors.backgroundHome]}
        locations={[0, 0.3]}
        style={StyleSheet.absoluteFill}
      />
      <ActionButton title={t('mealPlan.startPlan')} onPress={start} />
      <Pressable
        accessibilityRole="button"
        // The loading indicator has no text.
        accessibilityLabel={[t('mealPlan.regenerate'), canRegenerate && regenerationsText]
          .filter(Boolean)
          .join(' ')}
        accessibilityState={{ disabled: !canRegenerate, busy: isBusy }}
        aria-busy={isBusy}
        disabled={!canRegenerate || isBusy}
        onPress={regenerate}
        style={styles.regenerate}
      >
        {isBusy ? (
          <ActivityIndicator size="small" color={colors.textSecondary} />
        ) : (
          <Text
            style={[styles.text, { color: canRegenerate ? colors.text : colors.textSecondary }]}
          >
            {t('mealPlan.regenerate')}
            {canRegenerate && (
              <Text style={{ color: colors.textSecondary }}>{` ${regenerationsText}`}</Text>
            )}
          </Text>
        )}
      </Pressable>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', start: 0, end: 0, bottom: 0, paddingTop: 32, paddingHorizontal: 16 },
  regenerate: { minHeight: 64, marginTop: 8, alignItems: 'center', justifyContent: 'center' },
  text: { ...Typography.Callout16Semibold, textAlign: 'center' },
});
