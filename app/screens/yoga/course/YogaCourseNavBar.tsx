import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

const TITLE_SCROLL_OFFSET = 10;

interface YogaCourseNavBarProps {
  title: string;
  translationY: SharedValue<number>;
}

/** A navigation bar over an image. Its background and title appear when the page is scrolled. */
export function YogaCourseNavBar({ title, translationY }: YogaCourseNavBarProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();
  const backgroundStyle = useAnimatedStyle(() => ({
    opacity: withTiming(translationY.get() > TITLE_SCROLL_OFFSET ? 1 : 0, { duration: 150 }),
  }));

  return (
    <View pointerEvents="box-none" style={[styles.bar, { height: top + 44 }]}>
      <Animated.View
        aria-hidden
        pointerEvents="none"
        style={[
          styles.background,
          { backgroundColor: colors.card, borderColor: colors.border },
          backgroundStyle,
        ]}
      >
        <Text numberOfLines={1} style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
      </Animated.View>
      <IconButton
        Icon={Icons.px24.ArrowLeft}
        accessibilityLabel={t('accessibility.backButtonLabel')}
        hitSlop={{ top: 8, bottom: 8, left: 16, right: 30 }}
        onPress={navigation.goBack}
        style={styles.back}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, start: 0, end: 0, zIndex: 1 },
  background: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'flex-end',
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  title: {
    ...Typography.Body17Semibold,
    marginVertical: 11,
    marginHorizontal: 56,
    textAlign: 'center',
  },
  back: { position: 'absolute', start: 16, bottom: 10 },
});
