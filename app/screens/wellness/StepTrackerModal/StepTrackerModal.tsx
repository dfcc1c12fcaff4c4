import { type Ref } from 'react';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { GOAL_STEPS } from '@/app/state/body/types';
import { numberToStringWithSpaces } from '@/framework/utils/numberToStringWithSpaces';
import { ActionButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Sheet, type SheetHandle, useSheetHandle } from '@/app/ui/sheets';
import { useTheme } from '@/app/ui/theme';
import { ICON_SIZE, useStepTrackerModalStyles } from './StepTrackerModal.styles';

/** Explains the daily goal of steps, which is the same for everybody. */
export function StepTrackerModal({ ref }: { ref: Ref<SheetHandle> }) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useStepTrackerModalStyles();
  const sheet = useSheetHandle(ref);
  const close = () => sheet.current?.close();
  const title = t('stepTrackerModal.title');

  return (
    <Sheet ref={sheet} accessibilityLabel={title} radius={40}>
      <View style={styles.content}>
        <View style={styles.badge}>
          <Icons.px24.ShoeprintsFill width={ICON_SIZE} height={ICON_SIZE} fill={colors.good} />
        </View>
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
        <Text style={styles.text}>{t('stepTrackerModal.description')}</Text>
        <Text style={styles.label}>{t('stepTrackerModal.dailyGoal')}</Text>
        <Text style={styles.goal}>{numberToStringWithSpaces(GOAL_STEPS)}</Text>
        <ActionButton title={t('stepTrackerModal.button')} onPress={close} />
      </View>
    </Sheet>
  );
}
