import { useNavigation } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { ScrollView, StyleSheet, Text, View } from 'react-native';
import { ConfigNames } from '@/framework/remoteConfig/ConfigNames';
import { RemoteConfig } from '@/framework/remoteConfig/RemoteConfig';
import { PressableScale } from '@/app/ui/buttons';
import { useMouseDragScroll } from '@/app/ui/gestures/useMouseDragScroll';
import { Icons } from '@/app/ui/icons';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { yogaCoursesCarousel } from '../yogaCourses';
import { CourseTile } from './CourseTile';

/** The first yoga courses and a link to all of them. Can be disabled by remote config. */
export function SlimmingYoga() {
  const { t } = useTranslation();
  const colors = useTheme();
  const navigation = useNavigation();
  const [isEnabled] = useState(() =>
    RemoteConfig.getValueLikeBoolean(ConfigNames.YOGA_VIDEO_ENABLED),
  );
  const isLargeText = useIsLargeText();
  const row = useRef<ScrollView>(null);
  useMouseDragScroll(row);
  if (!isEnabled) return null;

  return (
    <>
      <View style={styles.header}>
        <Text
          accessibilityRole="header"
          style={[styles.title, isLargeText && styles.wrapped, { color: colors.text }]}
        >
          {t('yoga.slimmingYoga')}
        </Text>
        <PressableScale
          withHaptic
          accessibilityLabel={t('seeAll')}
          hitSlop={8}
          onPress={() => navigation.navigate(NavigatorScreens.YogaCourses)}
          style={[styles.seeAll, { backgroundColor: colors.fill }]}
        >
          <Text style={[styles.seeAllText, { color: colors.text }]}>{t('seeAll')}</Text>
          <Icons.px12.ChevronRight fill={colors.text} />
        </PressableScale>
      </View>
      <ScrollView
        ref={row}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.courses}
      >
        {yogaCoursesCarousel.map(course => (
          <CourseTile key={course.key} course={course} />
        ))}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 12,
    marginTop: 24,
    marginBottom: 12,
    paddingHorizontal: 16,
  },
  title: { ...Typography.Title20Semibold, flex: 1 },
  // The button wraps to the next line if both don't fit.
  wrapped: { flexBasis: 'auto' },
  seeAll: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingVertical: 6,
    paddingStart: 12,
    paddingEnd: 8,
    borderRadius: 999,
  },
  seeAllText: Typography.Footnote13Medium,
  courses: { gap: 4, paddingHorizontal: 16 },
});
