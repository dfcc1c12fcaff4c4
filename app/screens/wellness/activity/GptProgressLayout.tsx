import { useEffect, useEffectEvent } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { FadeIn, FadeOut, SlideInDown, SlideOutDown } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { announceContentChange } from '@/platform/alerts/announce';
import { type PhysicalActivity } from '@/app/state/body/types';
import { ActionButton, ActionButtonVariant } from '@/app/ui/buttons';
import { Typography, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { ActivityEstimateAnimation } from './ActivityEstimateAnimation';
import { type ActivityRecognitionResponse } from './useAPI';

interface GptProgressLayoutProps {
  /** Undefined while the request is running. */
  data?: ActivityRecognitionResponse;
  reset: () => void;
  onSave: (activity: Omit<PhysicalActivity, 'id' | 'date'>) => void;
}

export function GptProgressLayout({ data, reset, onSave }: GptProgressLayoutProps) {
  const { t } = useTranslation();
  const joinLabel = useJoinLabel();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const kcal = Math.round(data?.kcal ?? 0);
  const duration = data?.durationInMinutes ?? 0;
  const title = `${duration} ${t('physicalActivityDurationModal.min')} ${data?.activityName ?? ''}`;
  const kcalText = t('kcal', { count: kcal });

  const resultLabel = joinLabel(title, kcalText);

  const progressText = t('addActivity.gptProgress');

  const announceStep = useEffectEvent(() =>
    announceContentChange(data ? resultLabel : progressText),
  );
  useEffect(() => announceStep(), [data]);

  const save = () =>
    onSave({
      titleKey: data?.activityName || 'Unknown activity',
      durationInMinutes: duration,
      caloriesBurned: kcal,
    });

  return (
    <Animated.View
      entering={FadeIn}
      exiting={FadeOut}
      style={[styles.layout, { paddingBottom: bottom + 16 }]}
    >
      <View style={styles.middle}>
        <ActivityEstimateAnimation isDone={!!data} />
        <View style={styles.texts}>
          {data ? (
            <Animated.View key="result" entering={FadeIn} style={styles.result}>
              <Text
                accessibilityRole="header"
                accessibilityLabel={resultLabel}
                style={[styles.title, { color: colors.text }]}
              >
                {title}
              </Text>
              <Text style={[styles.kcal, { color: colors.text }]}>{kcalText}</Text>
            </Animated.View>
          ) : (
            <Animated.Text
              key="wait"
              role="progressbar"
              aria-label={progressText}
              exiting={FadeOut}
              style={[styles.progressText, { color: colors.textSecondary }]}
            >
              {progressText}
            </Animated.Text>
          )}
        </View>
      </View>
      {data ? (
        <Animated.View key="buttons" entering={FadeIn} style={styles.buttons}>
          <ActionButton title={t('save')} onPress={save} />
          <ActionButton title={t('cancel')} variant={ActionButtonVariant.gray} onPress={reset} />
        </Animated.View>
      ) : (
        <Animated.View
          key="note"
          entering={SlideInDown}
          exiting={SlideOutDown}
          style={[styles.hint, { backgroundColor: colors.fill }]}
        >
          <Text style={[styles.hintText, { color: colors.text }]}>{t('dontClose')}</Text>
        </Animated.View>
      )}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  layout: { ...StyleSheet.absoluteFill, paddingHorizontal: 16, overflow: 'hidden' },
  middle: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 24 },
  texts: { minHeight: 112, alignSelf: 'stretch' },
  result: { gap: 8 },
  title: { ...Typography.Title24Medium, textAlign: 'center' },
  kcal: { ...Typography.Rounded56Bold, textAlign: 'center' },
  progressText: { ...Typography.Body17Regular, textAlign: 'center', paddingHorizontal: 24 },
  buttons: { gap: 8 },
  hint: { alignSelf: 'center', borderRadius: 20, paddingHorizontal: 16, paddingVertical: 10 },
  hintText: { ...Typography.Footnote13Regular, textAlign: 'center' },
});
