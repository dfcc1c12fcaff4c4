import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { PressableScale } from '@/app/ui/buttons';
import { Typography, useTheme } from '@/app/ui/theme';
import { getCardStyles } from './getCardStyles';

function useRefineRowStyles() {
  const colors = useTheme();

  return StyleSheet.create({
    ...getCardStyles(colors),
    row: {
      flexDirection: 'row',
      alignItems: 'center',
      justifyContent: 'space-between',
      gap: 12,
      minHeight: 72,
      paddingVertical: 12,
      paddingStart: 24,
      paddingEnd: 24,
    },
    question: { ...Typography.Subheadline15Medium, color: colors.text, flex: 1 },
    pill: {
      height: 36,
      justifyContent: 'center',
      paddingHorizontal: 16,
      borderRadius: 18,
      backgroundColor: colors.background,
    },
    pillText: { ...Typography.Caption11CapsBold, color: colors.text },
  });
}

export function RefineRow({ onPress }: { onPress: () => void }) {
  const { t } = useTranslation();
  const styles = useRefineRowStyles();

  return (
    <PressableScale
      accessibilityLabel={`${t('wantToRefineYourResult')} ${t('fixIt')}`}
      onPress={onPress}
      style={[styles.card, styles.row]}
    >
      <Text style={styles.question}>{t('wantToRefineYourResult')}</Text>
      <View style={styles.pill}>
        <Text style={styles.pillText}>{t('fixIt')}</Text>
      </View>
    </PressableScale>
  );
}
