import { StyleSheet, Text, View } from 'react-native';
import { FlowPage, Heading, type PageProps } from '@/app/ui/pageEngine';
import { Typography, useTheme } from '@/app/ui/theme';

interface OnboardingPageNoticeProps extends PageProps {
  /** Supports the tag `<highlight>`. */
  title: string;
  subtitle: string;
  /** A footnote, usually a source. */
  note?: string;
}

export function OnboardingPageNotice({ title, subtitle, note }: OnboardingPageNoticeProps) {
  const colors = useTheme();

  return (
    <FlowPage>
      <View style={styles.middle}>
        <Heading
          text={title}
          highlight={{ color: colors.textSuccess }}
          style={Typography.Title28Semibold}
          reservedWidth={64}
        />
        <Text style={[styles.subtitle, { color: colors.textSecondary }]}>{subtitle}</Text>
      </View>
      {note && <Text style={[styles.note, { color: colors.textSecondary }]}>{note}</Text>}
    </FlowPage>
  );
}

const styles = StyleSheet.create({
  middle: { flexGrow: 1, justifyContent: 'center', gap: 12, paddingHorizontal: 16 },
  subtitle: { ...Typography.Callout16Regular, textAlign: 'center' },
  note: { ...Typography.Caption11Regular, textAlign: 'center' },
});
