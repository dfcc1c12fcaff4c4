import dayjs from 'dayjs';
import { type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { branch, SceneAnimation } from '@/app/ui/animations';
import { leftToRight, Typography, useTheme } from '@/app/ui/theme';
import { useFormatDate } from '@/app/ui/dates/useFormatDate';

/** What deserves praise, between two branches. */
export function LaurelWreath({ children }: { children: ReactNode }) {
  return (
    // Both branches bend around what stands between them.
    <View style={[styles.laurels, leftToRight]}>
      <SceneAnimation scene={branch} style={styles.branch} />
      <View style={styles.praised}>{children}</View>
      <SceneAnimation scene={branch} style={[styles.branch, styles.mirrored]} />
    </View>
  );
}

interface GoalDateBadgeProps {
  /** With its unit. */
  weight: string;
  weeks: number;
}

/** When the weight can be where the person wants it. */
export function GoalDateBadge({ weight, weeks }: GoalDateBadgeProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const formatDate = useFormatDate();
  const date = dayjs().add(weeks, 'week');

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
  praised: { flexShrink: 1, alignItems: 'center', gap: 8 },
  caps: { ...Typography.Footnote13CapsRegular, textAlign: 'center' },
  date: { ...Typography.Title20Semibold, textAlign: 'center' },
});
