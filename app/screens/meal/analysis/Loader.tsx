import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Easing, ReduceMotion, useSharedValue, withTiming } from 'react-native-reanimated';
import { CarouselItem } from './CarouselItem';

const STEPS = ['analyzing', 'detecting', 'calculating', 'preparing', 'almostReady'] as const;
const LAST_STEP = STEPS.length - 1;
const DURATION_MS = 5000;

const styles = StyleSheet.create({ box: { height: 120, alignSelf: 'stretch' } });

/** Shows the steps of the recognition, and stays at the last one until there is a response. */
export function Loader({ style }: { style?: StyleProp<ViewStyle> }) {
  const { t } = useTranslation();
  // Shows the first step for half the time.
  const carouselIndex = useSharedValue(0.5);

  useEffect(() => {
    carouselIndex.set(
      withTiming(LAST_STEP, {
        duration: DURATION_MS,
        easing: Easing.linear,
        // Only advances the steps: their own animations respect reduced motion.
        reduceMotion: ReduceMotion.Never,
      }),
    );
  }, [carouselIndex]);

  return (
    <View
      accessible
      role="progressbar"
      aria-label={t('loader.analyzing')}
      style={[styles.box, style]}
    >
      {STEPS.map((step, index) => (
        <CarouselItem
          key={step}
          index={index}
          title={t(`loader.${step}`)}
          carouselIndex={carouselIndex}
        />
      ))}
    </View>
  );
}
