import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import Animated, {
  Easing,
  interpolateColor,
  ReduceMotion,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
  useSharedValue,
  withTiming,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { LoadingRings } from '@/app/ui/animations';
import { type PageProps, useTitleFocus } from '@/app/ui/pageEngine';
import { AutoSizeText, useAutoSizeStyle } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { useAutoAdvance } from './useAutoAdvance';

const LASTS_MS = 7000;
const SWEEP_MS = 5000;
const LINE_DISTANCE = 80;
/** Two lines of text fit between their neighbours. */
const LARGEST = 1.2;
const TURN = { duration: 500, easing: Easing.bezier(0.19, 1, 0.22, 1) };

interface CarouselItemProps {
  index: number;
  title: string;
  /** The line that is being worked on. */
  carouselIndex: SharedValue<number>;
}

function CarouselItem({ index, title, carouselIndex }: CarouselItemProps) {
  const colors = useTheme();
  const size = useAutoSizeStyle({ maxFontScale: LARGEST });
  const steps = useDerivedValue(() => index - Math.floor(carouselIndex.get()));
  const away = useDerivedValue(() => withTiming(steps.get(), TURN));
  const lineStyle = useAnimatedStyle(() => {
    const distance = Math.min(Math.abs(away.get()), 1);
    return {
      opacity: withTiming(Math.abs(steps.get()) > 1 ? 0 : 1),
      color: interpolateColor(distance, [0, 1], [colors.text, colors.textSecondary]),
      transform: [
        { translateY: LINE_DISTANCE * Math.min(Math.max(away.get(), -1), 1) },
        { scale: 1 - 0.36 * distance },
      ],
    };
  });

  return (
    <View style={styles.line}>
      <Animated.Text style={[size(styles.text), lineStyle]}>{title}</Animated.Text>
    </View>
  );
}

/** Lets the plan take its time, and leads on by itself. */
export function OnboardingPageMagic(props: PageProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top, bottom } = useSafeAreaInsets();
  const carouselIndex = useSharedValue(0);
  const lines = [
    t('onboarding.pagesUpdated.magic.customizingHealthPlan'),
    t('onboarding.pagesUpdated.magic.applyingBmrFormula'),
    t('onboarding.pagesUpdated.magic.estimatingYourMetabolicAge'),
    t('onboarding.pagesUpdated.magic.finalizingResults'),
  ];

  useAutoAdvance(props, LASTS_MS);
  useEffect(() => {
    carouselIndex.set(
      withTiming(3, {
        duration: SWEEP_MS,
        easing: Easing.linear,
        // It counts the time, also for whoever wants less motion.
        reduceMotion: ReduceMotion.Never,
      }),
    );
  }, [carouselIndex]);

  return (
    <View style={[styles.page, { paddingTop: top + 60, paddingBottom: bottom + 40 }]}>
      <AutoSizeText
        maxFontScale={1.5}
        ref={useTitleFocus()}
        accessible
        accessibilityRole="header"
        style={[styles.title, { color: colors.text }]}
      >
        {t('onboarding.pagesUpdated.magic.title')}
      </AutoSizeText>
      <View style={styles.middle}>
        <LoadingRings />
        <View style={styles.carousel}>
          {lines.map((title, index) => (
            <CarouselItem key={index} index={index} title={title} carouselIndex={carouselIndex} />
          ))}
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', paddingHorizontal: 16 },
  title: { ...Typography.Callout16Regular, textAlign: 'center' },
  middle: { flex: 1, alignSelf: 'stretch', alignItems: 'center', justifyContent: 'center' },
  carousel: { alignSelf: 'stretch', height: 3 * LINE_DISTANCE, marginTop: 24 },
  line: {
    position: 'absolute',
    start: 0,
    end: 0,
    top: LINE_DISTANCE,
    height: LINE_DISTANCE,
    justifyContent: 'center',
  },
  text: { ...Typography.Title24Medium, textAlign: 'center' },
});
