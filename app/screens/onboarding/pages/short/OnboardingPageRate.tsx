/*
 * Lays out an illustration, a heading, a large value and an explanatory card, all passed in by the
 * caller. It stores no answer and computes nothing, so the value has to arrive already formatted
 * in `subtitle`.
 */
import { StyleSheet, Text, View } from 'react-native';
import { Icons } from '@/app/ui/icons';
import { FlowPage, FlowIllustration, Heading, type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';

interface OnboardingPageRateProps extends PageProps {
  image: number;
  title: string;
  /**
   * The value itself, shown in the largest type on the page.
   */
  subtitle: string;
  description: string;
}

/** Shows the basal or active metabolic rate (BMR, AMR) with an explanation. */
export function OnboardingPageRate({
  image,
  title,
  subtitle,
  description,
}: OnboardingPageRateProps) {
  const colors = useTheme();

  return (
    <FlowPage contentStyle={styles.page}>
      <FlowIllustration image={image} ratio={390 / 275} />
      <Heading text={title} style={styles.title} reservedWidth={48} />
      <Text style={[styles.value, { color: colors.text }]}>{subtitle}</Text>
      <View style={styles.info}>
        <View style={[styles.card, { backgroundColor: colors.card }]}>
          <Icons.px48.YellowInfo style={styles.badge} />
          <Text style={[styles.description, { color: colors.textSecondary }]}>{description}</Text>
        </View>
      </View>
    </FlowPage>
  );
}

/**
 * The automatic top margin of `info` pushes the card to the bottom of the page. Its top padding of
 * 20 makes room for the badge, which sticks out of the card by the same 20, and the card's own top
 * padding of 32 keeps the text below the badge.
 */
const styles = StyleSheet.create({
  page: { paddingTop: 0 },
  title: { ...Typography.Title24Bold, textAlign: 'center', marginTop: 16, marginHorizontal: 8 },
  value: { ...Typography.HugeTitle40Bold, textAlign: 'center', marginVertical: 12 },
  info: { marginTop: 'auto', paddingTop: 20 },
  card: { padding: 20, paddingTop: 32, borderRadius: 20 },
  badge: { position: 'absolute', top: -20, alignSelf: 'center' },
  description: { ...Typography.Footnote13Regular, textAlign: 'center' },
});
