import { useTranslation } from 'react-i18next';
import { StyleSheet, Text } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { ChartEmptyState } from '@/app/ui/charts';
import { type IconComponent } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';

interface FirstRecordNoticeProps {
  description: string;
  Icon: IconComponent;
  buttonTitle: string;
  onPress: () => void;
}

/** Covers an empty chart and links to the screen where the first entry is added. */
export function FirstRecordNotice({
  description,
  Icon,
  buttonTitle,
  onPress,
}: FirstRecordNoticeProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <ChartEmptyState title={t('yourStatsWillShowUpHere')} description={description}>
      <PressableScale
        withHaptic
        accessibilityLabel={buttonTitle}
        onPress={onPress}
        containerStyle={styles.container}
        style={[styles.capsule, { backgroundColor: colors.dark }]}
      >
        <Icon fill={colors.onDark} />
        <Text style={[styles.buttonTitle, { color: colors.onDark }]}>{buttonTitle}</Text>
      </PressableScale>
    </ChartEmptyState>
  );
}

const styles = StyleSheet.create({
  container: { marginTop: 8 },
  capsule: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingStart: 14,
    paddingEnd: 18,
    borderRadius: 22,
  },
  buttonTitle: Typography.Subheadline15Semibold,
});
