import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import Animated, {
  useAnimatedScrollHandler,
  useAnimatedStyle,
  useSharedValue,
} from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { CloseButton } from '@/app/ui/buttons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { FormSheetContainer } from '@/app/ui/page/FormSheetContainer';
import { Typography, useTheme } from '@/app/ui/theme';
import { TextAreaItem } from './TextAreaItem';

const FADE = {
  colors: ['rgb(255, 255, 255)', 'rgb(255, 255, 255)', 'rgba(255, 255, 255, 0)'],
  locations: [0, 0.5, 1],
} as const;
const FADE_SCROLL_DISTANCE = 16;

export function StreaksDescription({
  navigation,
}: ScreenProps<typeof NavigatorScreens.StreaksDescription>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { bottom } = useSafeAreaInsets();
  const scrollY = useSharedValue(0);
  const handleScroll = useAnimatedScrollHandler(({ contentOffset }) =>
    scrollY.set(contentOffset.y),
  );
  const fadeStyle = useAnimatedStyle(() => ({
    opacity: Math.min(Math.max(scrollY.get() / FADE_SCROLL_DISTANCE, 0), 1),
  }));

  return (
    <FormSheetContainer>
      <Animated.ScrollView
        alwaysBounceVertical={false}
        nestedScrollEnabled
        showsVerticalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={handleScroll}
        contentContainerStyle={[styles.content, { paddingBottom: bottom + 24 }]}
      >
        <Text accessibilityRole="header" style={[styles.heading, { color: colors.textSecondary }]}>
          {t('statistics.streaks.title')}
        </Text>
        <TextAreaItem
          title={t('statistics.streaks.modal.title1')}
          description={[t('statistics.streaks.modal.description1')]}
        />
        <TextAreaItem
          title={t('statistics.streaks.modal.title2')}
          description={[t('statistics.streaks.modal.description2')]}
        />
        <TextAreaItem
          title={t('statistics.streaks.modal.title3')}
          description={[
            t('statistics.streaks.modal.description3_1'),
            t('statistics.streaks.modal.description3_2'),
            t('statistics.streaks.modal.description3_3'),
            t('statistics.streaks.modal.description3_4'),
          ]}
        />
      </Animated.ScrollView>
      <Animated.View pointerEvents="none" style={[styles.fade, fadeStyle]}>
        <LinearGradient {...FADE} style={StyleSheet.absoluteFill} />
      </Animated.View>
      <CloseButton onPress={navigation.goBack} />
    </FormSheetContainer>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16 },
  heading: { ...Typography.Subheadline15Semibold, marginTop: 20, marginBottom: 36 },
  fade: { position: 'absolute', top: 0, start: 0, end: 0, height: 60 },
});
