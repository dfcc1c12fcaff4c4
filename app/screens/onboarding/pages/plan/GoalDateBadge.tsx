import dayjs from 'dayjs';
import { type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { branch, SceneAnimation } from '@/app/ui/animations';
import { leftToRight, Typography, useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';
import { useTodayDate } from '@/app/ui/dates/useTodayDate';

export function LaurelWreath({ children }: { children: ReactNode }) {
  return (
    // Not mirrored in right-to-left languages: both branches face the content.
    <View style={[styles.laurels, leftToRight]}>
      <SceneAnimation scene={branch} style={styles.branch} />
      <View style={styles.content}>{children}</View>
      <SceneAnimation scene={branch} style={[styles.branch, styles.mirrored]} />
    </View>
  );
}

interface GoalDateBadgeProps {
  /** Includes the unit. */
  weight: string;
  weeks: number;
}

export function GoalDateBadge({ weight, weeks }: GoalDateBadgeProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const date = dayjs(useTodayDate()).add(weeks, 'week');

  return (
    <LaurelWreath>
      <Text style={[styles.caps, { color: colors.text }]}>
        {t('onboarding.pagesUpdated.personalPlan.youCanReach')}
      </Text>
      <Text style={[styles.date, { color: colors.text }]}>
        {t('onboarding.pagesUpdated.personalPlan.reachDate', {
          value: weight,
          date: formatDate(date, 'MMMM D'),
        })}
      </Text>
      <Text style={[styles.caps, { color: colors.textSecondary }]}>{date.year()}</Text>
    </LaurelWreath>
  );
}

const styles = StyleSheet.create({
  laurels: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 12,
  },
  branch: { width: 31, height: 80 },
  mirrored: { transform: [{ scaleX: -1 }] },
  content: { flexShrink: 1, alignItems: 'center', gap: 8 },
  caps: { ...Typography.Footnote13CapsRegular, textAlign: 'center' },
  date: { ...Typography.Title20Semibold, textAlign: 'center' },
});
