import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PageTitle } from '@/app/ui/bars';
import { Page } from '@/app/ui/page/Page';
import { Typography, useTheme } from '@/app/ui/theme';
import {
  agilityAndLightness,
  balanceAndEndurance,
  strengthAndFlexibility,
  toneAndBalance,
  uddiyanaBandha,
  warmUp,
} from '../yogaCourses';
import { CourseTile } from './CourseTile';

const SECTIONS = [
  { title: 'yoga.warmUpsAndBreathing', rows: [[warmUp, uddiyanaBandha]] },
  {
    title: 'yoga.couplesForYou',
    rows: [[agilityAndLightness], [strengthAndFlexibility, toneAndBalance], [balanceAndEndurance]],
  },
] as const;

export function YogaCourses() {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <Page
      bar={scrollY => <PageTitle title={t('yoga.slimmingYoga')} translationY={scrollY} />}
      contentStyle={styles.list}
    >
      {SECTIONS.map(({ title, rows }) => [
        <Text
          key={title}
          accessibilityRole="header"
          style={[styles.heading, { color: colors.textSecondary }]}
        >
          {t(title)}
        </Text>,
        ...rows.map(row => (
          <View key={row[0].key} style={styles.row}>
            {row.map(course => (
              <CourseTile key={course.key} course={course} isSmallSize />
            ))}
          </View>
        )),
      ])}
    </Page>
  );
}

const styles = StyleSheet.create({
  list: { gap: 4 },
  heading: { ...Typography.Subheadline15Semibold, marginTop: 16, marginBottom: 8 },
  row: { flexDirection: 'row', gap: 4 },
});
