import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { FastingStatus, FastingTimerMode } from '@/app/state/fasting/types';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { PressableScale } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { FastingProgress } from './FastingProgress';
import { FastingTexts } from './FastingTexts';
import { isExtraTime } from './fastingTimes';
import { useNow } from './useNow';

/** Kept separate from the screen, because it re-renders every second. */
export function FastingTimer() {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const dispatch = useAppDispatch();
  const fasting = useAppSelector(Selectors.Fasting.getState);
  const now = useNow();

  const isOver = isExtraTime(fasting, now);
  const isFasting = fasting.status === FastingStatus.fasting;
  const title = FastingTexts.getTitleText(t, fasting, now);
  const subtitle = FastingTexts.getSubtitleText(t, fasting, now);

  function switchMode() {
    const isTimer = fasting.timerMode === FastingTimerMode.timer;
    const timerMode = isTimer ? FastingTimerMode.countdown : FastingTimerMode.timer;
    dispatch(Actions.Fasting.update({ timerMode }));
  }

  return (
    <View>
      <PressableScale
        accessibilityLabel={joinLabel(...FastingTexts.getSpokenTexts(t, fasting, now))}
        withHaptic
        onPress={switchMode}
        style={styles.timer}
      >
        <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
        <FitText
          style={[
            isOver && !isFasting ? Typography.HugeTitle40Semibold : Typography.Rounded40Semibold,
            styles.digits,
            { color: colors.text },
          ]}
        >
          {FastingTexts.getTimerText(t, fasting, now)}
        </FitText>
        <Text style={[styles.subtitle, { color: colors.textSecondary }]}>{subtitle}</Text>
      </PressableScale>
      <View style={styles.legend}>
        <Text style={[styles.legendText, { color: colors.text }]}>
          {FastingTexts.formatTime(fasting.startDate, now)}
        </Text>
        <Text style={[styles.legendText, { color: colors.text }]}>
          {FastingTexts.getProgressRightLegendText(t, fasting, now)}
        </Text>
      </View>
      <FastingProgress fasting={fasting} now={now} />
      <Text style={[styles.description, { color: colors.textSecondary }]}>
        {FastingTexts.getProgressDescriptionText(t, fasting, now)}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  timer: { alignItems: 'center', paddingVertical: 24, gap: 4 },
  title: { ...Typography.Subheadline15Medium, fontVariant: ['tabular-nums'], textAlign: 'center' },
  digits: { alignSelf: 'stretch', fontVariant: ['tabular-nums'], textAlign: 'center' },
  subtitle: { ...Typography.Rounded13Regular, textAlign: 'center' },
  legend: { flexDirection: 'row', justifyContent: 'space-between', marginBottom: 8 },
  legendText: Typography.Rounded13Regular,
  description: { ...Typography.Footnote13Regular, textAlign: 'center', marginTop: 12 },
});
