import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { Typography, useTheme } from '@/app/ui/theme';

export function KeepAppOpenNotice() {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={[styles.notice, { backgroundColor: colors.background }]}>
      <Text style={[styles.text, { color: colors.textSecondary }]}>
        {t('meal.pleaseDontCloseApp')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { alignSelf: 'center', paddingVertical: 8, paddingHorizontal: 16, borderRadius: 20 },
  text: { ...Typography.Footnote13Regular, textAlign: 'center' },
});
