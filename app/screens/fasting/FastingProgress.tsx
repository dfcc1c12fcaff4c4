import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { Images } from '@/app/assets/images';
import { FastingStatus, type FastingState } from '@/app/state/fasting/types';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { FitText } from '@/app/ui/text';
import { circle, Typography, useTheme } from '@/app/ui/theme';
import { FastingTexts } from './FastingTexts';
import { FAT_BURN_MS } from './fastingTimes';

const MIN_PROGRESS_PERCENT = 2;
const PALE_GREEN = 'rgba(224, 246, 222, 1)';
const SHIMMER_WIDTH = 80;

/** Progress of the current window. During a fast, a marker shows when fat burning starts. */
export function FastingProgress({ fasting, now }: { fasting: FastingState; now: number }) {
  const colors = useTheme();
  const isFocused = useIsFocused();
  const { startDate, plannedEndDate, status } = fasting;
  const isFasting = status === FastingStatus.fasting;
  const windowDuration = plannedEndDate - startDate;
  const progressPercent = Math.min(
    Math.max(((now - startDate) / windowDuration) * 100, MIN_PROGRESS_PERCENT),
    100,
  );

  return (
    <View style={[styles.track, { backgroundColor: isFasting ? colors.brandPale : PALE_GREEN }]}>
      <View
        style={[
          styles.fill,
          {
            width: `${progressPercent}%`,
            backgroundColor: isFasting ? colors.brand : colors.success,
          },
        ]}
      />
      {isFocused && <Shimmer />}
      {isFasting && (
        <FatBurnMarker
          positionPercent={(FAT_BURN_MS / windowDuration) * 100}
          time={FastingTexts.formatTime(startDate + FAT_BURN_MS, now)}
          isReached={startDate + FAT_BURN_MS < now}
        />
      )}
    </View>
  );
}

/** A CSS animation: it runs without re-renders or worklets. */
const Shimmer = () => (
  <Animated.View pointerEvents="none" style={shimmerStyles.shimmer}>
    <LinearGradient
      colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.32)', 'rgba(255, 255, 255, 0)']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
  </Animated.View>
);

interface FatBurnMarkerProps {
  positionPercent: number;
  time: string;
  isReached: boolean;
}

function FatBurnMarker({ positionPercent, time, isReached }: FatBurnMarkerProps) {
  const colors = useTheme();

  return (
    <View pointerEvents="none" style={[styles.marker, { start: `${2 * positionPercent - 100}%` }]}>
      <View style={[styles.disc, { backgroundColor: colors.brandPale }]}>
        {isReached ? (
          <RndFastImage source={Images.animations.fire} style={styles.fire} />
        ) : (
          <Image source={Images.fasting.fire} contentFit="contain" style={styles.fire} />
        )}
      </View>
      {!isReached && <FitText style={[styles.time, { color: colors.text }]}>{`~${time}`}</FitText>}
    </View>
  );
}

const shimmerStyles = css.create({
  shimmer: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: SHIMMER_WIDTH,
    animationName: {
      from: { transform: [{ translateX: -SHIMMER_WIDTH }] },
      to: { transform: [{ translateX: SCREEN_WIDTH }] },
    },
    animationDuration: '2500ms',
    animationIterationCount: 'infinite',
    animationTimingFunction: 'ease-in-out',
  },
});

const styles = StyleSheet.create({
  track: { height: 64, borderRadius: 20, overflow: 'hidden' },
  fill: { position: 'absolute', start: 0, top: 0, bottom: 0 },
  // The marker extends to the end of the bar, so that its centered content is at the position.
  marker: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    end: 0,
    alignItems: 'center',
    justifyContent: 'center',
  },
  disc: circle(32),
  fire: { width: 24, height: 24 },
  time: { ...Typography.Rounded13Regular, marginTop: 2 },
});
