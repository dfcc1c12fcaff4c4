/*
 * Shows two steps of a fast as a vertical timeline, under a header and with a medical warning. The
 * page builds the warning once and puts it in one of two places, depending on the text size. Both
 * steps go through the same row component, which gets its texts already translated and differs by
 * icon and line colors. The theme is read in both components, so colors are applied inline and the
 * style sheet at the end holds just the layout.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { type IconComponent, Icons } from '@/app/ui/icons';
import { FlowPage, PageHeader } from '@/app/ui/pageEngine';
import { useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

export function StagesPage() {
  const { t } = useTranslation();
  const colors = useTheme();
  const isLargeText = useIsLargeText();

  // Pinned, so that the medical warning is visible before the user continues. Large text scrolls.
  const warning = (
    <View style={[styles.warning, { backgroundColor: colors.card }]}>
      <View style={styles.badge}>
        <Icons.WarningBadge />
      </View>
      <Text style={[styles.warningText, { color: colors.text }]}>
        {t('fasting.onboarding.pages.stages.rememberThat')}
      </Text>
    </View>
  );

  // The footer gets `false` with large text, and the warning then follows the header instead, so
  // it appears exactly once either way.
  return (
    <FlowPage footer={!isLargeText && warning}>
      <PageHeader
        title={t('fasting.onboarding.pages.stages.title')}
        description={t('fasting.onboarding.pages.stages.description')}
      />
      {isLargeText && warning}
      <Stage
        Icon={Icons.FireCircle}
        lineColors={[colors.brand, colors.brand]}
        time={t('fasting.onboarding.pages.stages.11ofFasting')}
        title={t('fasting.onboarding.pages.stages.transition')}
        text={t('fasting.onboarding.pages.stages.whenTheBody')}
      />
      <Stage
        Icon={Icons.EnergyCircle}
        lineColors={[colors.brandStrong, withAlpha(colors.brandStrong, 0)]}
        time={t('fasting.onboarding.pages.stages.12ofFasting')}
        title={t('fasting.onboarding.pages.stages.deepFasting')}
        text={t('fasting.onboarding.pages.stages.theBodyEnters')}
      />
    </FlowPage>
  );
}

interface StageProps {
  Icon: IconComponent;
  /**
   * Top and bottom color of the line. Two equal colors give a solid line, and the same color with
   * an alpha of 0 lets the line of the last stage fade out.
   */
  lineColors: [string, string];
  time: string;
  title: string;
  text: string;
}

/**
 * The icon comes after the line, so it is drawn over the line's upper end.
 */
function Stage({ Icon, lineColors, time, title, text }: StageProps) {
  const colors = useTheme();

  return (
    <View style={styles.stage}>
      <View style={styles.timeline}>
        <LinearGradient colors={lineColors} style={styles.line} />
        <Icon />
      </View>
      <View style={styles.texts}>
        <Text style={[styles.time, { color: colors.text, backgroundColor: colors.card }]}>
          {time}
        </Text>
        <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
        <Text style={[styles.text, { color: colors.textSecondary }]}>{text}</Text>
      </View>
    </View>
  );
}

/**
 * The line is as tall as its row, so the space below the texts is padding inside the row: a margin
 * would leave a gap in the line. The badge sticks out 14 above the warning card, whose larger top
 * padding keeps the text clear of it.
 */
const styles = StyleSheet.create({
  stage: { flexDirection: 'row', gap: 16 },
  timeline: { width: 48, alignItems: 'center' },
  line: { position: 'absolute', top: 24, bottom: 0, width: 8 },
  texts: { flex: 1, alignItems: 'flex-start', gap: 6, minHeight: 150, paddingBottom: 24 },
  time: {
    ...Typography.Footnote13Semibold,
    borderRadius: 10,
    overflow: 'hidden',
    paddingVertical: 4,
    paddingHorizontal: 10,
  },
  title: Typography.Body17Semibold,
  text: Typography.Subheadline15Regular,
  warning: {
    marginTop: 'auto',
    borderRadius: 24,
    paddingTop: 32,
    paddingBottom: 20,
    paddingHorizontal: 16,
  },
  badge: { position: 'absolute', top: -14, start: 0, end: 0, alignItems: 'center' },
  warningText: { ...Typography.Subheadline15Regular, textAlign: 'center' },
});
