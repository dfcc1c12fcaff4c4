import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { SCREEN_HEIGHT } from '@/framework/utils/screen';
import { ActionButton } from '@/app/ui/buttons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { NavigatorScreens } from '@/app/ui/navigation/routes';
import { Page } from '@/app/ui/page/Page';
import { RndFastImage } from '@/app/ui/images/RndFastImage';
import { HyphenatedText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { getMinutes } from '../yogaCourses';
import { useCourse } from '../useCourse';
import { MarkedList } from './MarkedList';
import { YogaCourseNavBar } from './YogaCourseNavBar';

/** Describes a course, and starts it. */
export function YogaCourseInner({
  navigation,
  route,
}: ScreenProps<typeof NavigatorScreens.YogaCourseInner>) {
  const { t } = useTranslation();
  const colors = useTheme();
  const course = useCourse(route.params.key);
  const key = course?.key;

  useEffect(() => {
    if (key) AnalyticsEvents.Wellness.Yoga.shown(key);
  }, [key]);

  if (!course) return null;

  const { color, backgroundColor, results } = course;
  const durationAndKcal = { time: getMinutes(course), kcalValue: course.kcal };

  return (
    <Page
      bar={scrollY => <YogaCourseNavBar title={t(course.title)} translationY={scrollY} />}
      footer={
        <ActionButton
          title={t('yoga.startTraining')}
          onPress={() => navigation.navigate(NavigatorScreens.YogaPlayer, { key: course.key })}
        />
      }
      contentStyle={styles.content}
    >
      <View style={[styles.overscroll, { backgroundColor }]} />
      <RndFastImage source={course.backgroundImage} style={styles.image} />
      <View style={styles.texts}>
        <Text style={[styles.durationAndKcal, { color: colors.textSecondary }]}>
          {t('yoga.minBurnKcal', durationAndKcal)}
        </Text>
        <HyphenatedText accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {t(course.title)}
        </HyphenatedText>
        <Text style={[styles.subtitle, { color: colors.textSecondary }]}>{t(course.subtitle)}</Text>
        <Text style={[styles.description, { color: colors.text }]}>{t(course.description)}</Text>
        <Text accessibilityRole="header" style={[styles.heading, { color: colors.text }]}>
          {t('yoga.expectedResult')}
        </Text>
        <MarkedList data={results} accentColor={color} />
      </View>
    </Page>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: 0 },
  /** Visible above the image when the page is pulled down. */
  overscroll: { position: 'absolute', bottom: '100%', width: '100%', height: SCREEN_HEIGHT },
  image: { width: '100%', aspectRatio: 780 / 800 },
  texts: { paddingTop: 20, paddingHorizontal: 16 },
  durationAndKcal: Typography.Footnote13CapsSemibold,
  title: { ...Typography.Title28Bold, marginTop: 4 },
  subtitle: { ...Typography.Footnote13Regular, marginTop: 4 },
  description: { ...Typography.Body17Regular, marginTop: 16 },
  heading: { ...Typography.Title20Semibold, marginTop: 28, marginBottom: 14 },
});
