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

const DURATION_MS = 7000;
const CAROUSEL_MS = 5000;
const LINE_DISTANCE = 80;
const LAST_LINE_INDEX = 3;
/** The largest scale at which two lines fit between the neighbouring items. */
const MAX_FONT_SCALE = 1.2;
const STEP_ANIMATION = { duration: 500, easing: Easing.bezier(0.19, 1, 0.22, 1) };

interface CarouselItemProps {
  index: number;
  title: string;
  /** Index of the current item. Fractional during the animation. */
  carouselIndex: SharedValue<number>;
}

function CarouselItem({ index, title, carouselIndex }: CarouselItemProps) {
  const colors = useTheme();
  const autoSize = useAutoSizeStyle({ maxFontScale: MAX_FONT_SCALE });
  const offset = useDerivedValue(() => index - Math.floor(carouselIndex.get()));
  const animatedOffset = useDerivedValue(() => withTiming(offset.get(), STEP_ANIMATION));
  const lineStyle = useAnimatedStyle(() => {
    const distance = Math.min(Math.abs(animatedOffset.get()), 1);
    return {
      opacity: withTiming(Math.abs(offset.get()) > 1 ? 0 : 1),
      color: interpolateColor(distance, [0, 1], [colors.text, colors.textSecondary]),
      transform: [
        { translateY: LINE_DISTANCE * Math.min(Math.max(animatedOffset.get(), -1), 1) },
        { scale: 1 - 0.36 * distance },
      ],
    };
  });

  return (
    <View style={styles.line}>
      <Animated.Text style={[autoSize(styles.text), lineStyle]}>{title}</Animated.Text>
    </View>
  );
}

/** Shows an animation while the plan is created, then continues automatically. */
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

  useAutoAdvance(props, DURATION_MS);
  useEffect(() => {
    carouselIndex.set(
      withTiming(LAST_LINE_INDEX, {
        duration: CAROUSEL_MS,
        easing: Easing.linear,
        // Also runs with reduced motion, because it controls the timing.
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
