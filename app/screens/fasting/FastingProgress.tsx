import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import Animated, { css } from 'react-native-reanimated';
import { SCREEN_WIDTH } from '@/framework/utils/screen';
import { Pictures } from '@/app/assets/pictures';
import { FastingStatus, type FastingState } from '@/app/state/fasting/types';
import { RndFastImage } from '@/app/ui/pictures/RndFastImage';
import { FitText } from '@/app/ui/text';
import { circle, Typography, useTheme } from '@/app/ui/theme';
import { FastingTexts } from './FastingTexts';
import { FAT_BURN_MS } from './fastingTimes';

const LEAST_SHARE = 2;
const PALE_GREEN = 'rgba(224, 246, 222, 1)';
const BAND_WIDTH = 80;

/** Shows how much of the window has passed, and when the body turns to its fat. */
export function FastingProgress({ fasting, now }: { fasting: FastingState; now: number }) {
  const colors = useTheme();
  const isFocused = useIsFocused();
  const { startDate, plannedEndDate, status } = fasting;
  const isFasting = status === FastingStatus.fasting;
  const total = plannedEndDate - startDate;
  const share = Math.min(Math.max(((now - startDate) / total) * 100, LEAST_SHARE), 100);

  return (
    <View style={[styles.track, { backgroundColor: isFasting ? colors.brandPale : PALE_GREEN }]}>
      <View
        style={[
          styles.fill,
          { width: `${share}%`, backgroundColor: isFasting ? colors.brand : colors.success },
        ]}
      />
      {isFocused && <Shimmer />}
      {isFasting && (
        <FatBurnMarker
          place={(FAT_BURN_MS / total) * 100}
          time={FastingTexts.formatTime(startDate + FAT_BURN_MS, now)}
          isReached={startDate + FAT_BURN_MS < now}
        />
      )}
    </View>
  );
}

/** Moved by the platform itself: no code runs for it. */
const Shimmer = () => (
  <Animated.View pointerEvents="none" style={moving.band}>
    <LinearGradient
      colors={['rgba(255, 255, 255, 0)', 'rgba(255, 255, 255, 0.32)', 'rgba(255, 255, 255, 0)']}
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }}
      style={StyleSheet.absoluteFill}
    />
  </Animated.View>
);

interface FatBurnMarkerProps {
  /** In per cent of the bar. */
  place: number;
  /** When it is reached. */
  time: string;
  isReached: boolean;
}

function FatBurnMarker({ place, time, isReached }: FatBurnMarkerProps) {
  const colors = useTheme();

  return (
    <View pointerEvents="none" style={[styles.marker, { start: `${2 * place - 100}%` }]}>
      <View style={[styles.disc, { backgroundColor: colors.brandPale }]}>
        {isReached ? (
          <RndFastImage source={Pictures.animations.fire} style={styles.fire} />
        ) : (
          <Image source={Pictures.fasting.fire} contentFit="contain" style={styles.fire} />
        )}
      </View>
      {!isReached && <FitText style={[styles.time, { color: colors.text }]}>{`~${time}`}</FitText>}
    </View>
  );
}

const moving = css.create({
  band: {
    position: 'absolute',
    left: 0,
    top: 0,
    bottom: 0,
    width: BAND_WIDTH,
    animationName: {
      from: { transform: [{ translateX: -BAND_WIDTH }] },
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
  // As wide as the bar lets it be around its place, which lies in the second half of every fast.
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
