import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GOAL_STEPS } from '@/app/state/body/types';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { ActionButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Sheet, type SheetHandle, useSheetHandle } from '@/app/ui/sheets';
import { circle, Typography, useTheme, withAlpha } from '@/app/ui/theme';

/** Explains the daily step goal. */
export function StepTrackerModal({ ref }: { ref: Ref<SheetHandle> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const sheet = useSheetHandle(ref);
  const title = t('stepTrackerModal.title');
  const primaryText = { color: colors.textStrong };
  const secondaryText = { color: colors.textSecondary };

  return (
    <Sheet ref={sheet} accessibilityLabel={title} radius={40}>
      <View style={[styles.content, { paddingBottom: bottom + 16 }]}>
        <View style={[styles.badge, { backgroundColor: withAlpha(colors.success, 0.12) }]}>
          <Icons.px24.ShoeprintsFill width={41} height={41} fill={colors.success} />
        </View>
        <Text accessibilityRole="header" style={[styles.title, primaryText]}>
          {title}
        </Text>
        <Text style={[styles.text, secondaryText]}>{t('stepTrackerModal.description')}</Text>
        <Text style={[styles.label, secondaryText]}>{t('stepTrackerModal.dailyGoal')}</Text>
        <Text style={[styles.goal, primaryText]}>{numberToStringWithSpaces(GOAL_STEPS)}</Text>
        <ActionButton title={t('stepTrackerModal.button')} onPress={() => sheet.current?.close()} />
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: { alignItems: 'center', paddingTop: 12, paddingHorizontal: 16 },
  badge: { ...circle(82), marginBottom: 20 },
  title: { ...Typography.Title28Bold, textAlign: 'center' },
  text: {
    ...Typography.Callout16Regular,
    textAlign: 'center',
    marginTop: 8,
    marginHorizontal: 16,
  },
  label: { ...Typography.Subheadline15Semibold, textAlign: 'center', marginTop: 28 },
  goal: { ...Typography.Rounded56Bold, marginBottom: 28 },
});
