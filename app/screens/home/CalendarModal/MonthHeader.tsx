import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { IconButton, PressableScale, ScalablePress } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { Icons } from '@/app/ui/icons';
import { useTheme } from '@/app/ui/theme';
import { useDateNames } from '@/app/locales/dates/useDateNames';
import { useCalendarModalStyles } from './CalendarModal.styles';
import { getFirstDay, type MonthNumber } from './months';

interface MonthHeaderProps {
  month: MonthNumber;
  isLastMonth: boolean;
  onStep: (by: number) => void;
  onTodayPress: () => void;
}

export function MonthHeader({ month, isLastMonth, onStep, onTodayPress }: MonthHeaderProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const styles = useCalendarModalStyles();
  const { getMonth, yearSeparator, capitalize } = useDateNames();
  const monthName = getMonth(getFirstDay(month));
  const year = Math.floor(month / 12);

  return (
    <View style={styles.header}>
      <View style={styles.titleBox}>
        <FitText accessibilityRole="header" style={styles.title}>
          {!yearSeparator && `${capitalize(monthName)} `}
          <Text style={styles.year}>{`${year}${yearSeparator ?? ''}`}</Text>
          {yearSeparator && monthName}
        </FitText>
      </View>
      <View style={styles.buttons}>
        <ScalablePress>
          <IconButton
            Icon={Icons.px24.ArrowLeftMini}
            accessibilityLabel={t('accessibility.previousMonthButtonLabel')}
            accessibilityHint={t('accessibility.previousMonthButtonHint')}
            hitSlop={8}
            onPress={withHapticTap(() => onStep(-1))}
            style={styles.arrow}
          />
        </ScalablePress>
        <PressableScale
          accessibilityHint={t('accessibility.revertTodayHint')}
          onPress={onTodayPress}
          style={styles.today}
        >
          <Text style={styles.todayText}>{t('today')}</Text>
        </PressableScale>
        <ScalablePress disabled={isLastMonth}>
          <IconButton
            Icon={isLastMonth ? Icons.px24.ArrowRightMiniGrey : Icons.px24.ArrowLeftMini}
            accessibilityLabel={t('accessibility.nextMonthButtonLabel')}
            accessibilityHint={t('accessibility.nextMonthButtonHint')}
            disabled={isLastMonth}
            fillColor={isLastMonth ? colors.muted : undefined}
            hitSlop={8}
            onPress={withHapticTap(() => onStep(1))}
            style={[styles.arrow, !isLastMonth && styles.next]}
          />
        </ScalablePress>
      </View>
    </View>
  );
}
