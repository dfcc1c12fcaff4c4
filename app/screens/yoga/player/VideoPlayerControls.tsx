import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Pressable, StyleSheet, View } from 'react-native';
import { type SharedValue, useAnimatedReaction } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { HitArea } from '@/app/ui/buttons/HitArea';
import { type IconComponent, Icons } from '@/app/ui/icons';
import { leftToRight, useTheme } from '@/app/ui/theme';
import { type VideoTimecode } from '../yogaCourses';
import { getSkipTarget } from './timing';

interface VideoPlayerControlsProps {
  timecodes: readonly VideoTimecode[];
  videoSecondsPlayed: SharedValue<number>;
  paused: boolean;
  isVideoEnded: boolean;
  onMainButtonPress: () => void;
  onSeek: (seconds: number) => void;
}

export function VideoPlayerControls({
  timecodes,
  videoSecondsPlayed,
  paused,
  isVideoEnded,
  onMainButtonPress,
  onSeek,
}: VideoPlayerControlsProps) {
  const { t } = useTranslation();
  const lastSegmentStart = timecodes.at(-1)?.startInSeconds ?? 0;
  const [isSeekForwardAvailable, setSeekForwardAvailable] = useState(lastSegmentStart > 0);
  useAnimatedReaction(
    () => videoSecondsPlayed.get() < lastSegmentStart,
    (isAvailable, previous) => {
      if (isAvailable !== previous) scheduleOnRN(setSeekForwardAvailable, isAvailable);
    },
  );

  function skip(direction: 'back' | 'forward') {
    const target = getSkipTarget(timecodes, videoSecondsPlayed.get(), direction);
    if (target !== undefined) onSeek(target);
  }

  const isIdle = paused || isVideoEnded;
  const MainIcon = isVideoEnded ? Icons.px24.RestoreRounded : Icons.px56[paused ? 'Play' : 'Pause'];

  return (
    // Left to right in all languages, like the seek bar.
    <View style={[styles.row, leftToRight]}>
      <Control
        Icon={Icons.px32.PlayForward}
        label={t('accessibility.previousExerciseLabel')}
        isAvailable={timecodes.length > 0}
        isMirrored
        onPress={() => skip('back')}
      />
      <Control
        Icon={MainIcon}
        label={t(isIdle ? 'accessibility.playLabel' : 'accessibility.pauseLabel')}
        onPress={onMainButtonPress}
      />
      <Control
        Icon={Icons.px32.PlayForward}
        label={t('accessibility.nextExerciseLabel')}
        isAvailable={isSeekForwardAvailable}
        onPress={() => skip('forward')}
      />
    </View>
  );
}

interface ControlProps {
  Icon: IconComponent;
  label: string;
  isAvailable?: boolean;
  isMirrored?: boolean;
  onPress: () => void;
}

/** Keeps its space while it isn't available. */
function Control({ Icon, label, isAvailable = true, isMirrored = false, onPress }: ControlProps) {
  const colors = useTheme();

  return (
    <View style={styles.container}>
      {isAvailable && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={label}
          hitSlop={16}
          onPress={onPress}
          style={({ pressed }) => [isMirrored && styles.mirrored, pressed && styles.pressed]}
        >
          <HitArea hitSlop={16} />
          <Icon fill={colors.onDark} />
        </Pressable>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 48 },
  container: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  mirrored: { transform: [{ rotate: '180deg' }] },
  pressed: { opacity: 0.8 },
});
