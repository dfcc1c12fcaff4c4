import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';

export function LogWeightButton({ bottom, onPress }: { bottom: number; onPress: () => void }) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <PressableScale
      withHaptic
      accessibilityLabel={t('logWeight')}
      onPress={onPress}
      containerStyle={[styles.container, { bottom }]}
      style={[
        styles.pill,
        { backgroundColor: colors.dark, boxShadow: `0 8px 24px ${withAlpha(colors.dark, 0.24)}` },
      ]}
    >
      <Icons.px24.Plus fill={colors.onDark} />
      <FitText style={[styles.title, { color: colors.onDark }]}>{t('logWeight')}</FitText>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  container: { position: 'absolute', alignSelf: 'center', maxWidth: '92%' },
  pill: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingStart: 20,
    paddingEnd: 24,
    borderRadius: 28,
  },
  title: { ...Typography.Body17Semibold, flexShrink: 1 },
});
