import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { CloseButton, RoundButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { FitText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

interface LogWeightPageTitleProps {
  title: string;
  onDelete?: () => void;
  onClose: () => void;
}

export function LogWeightPageTitle({ title, onDelete, onClose }: LogWeightPageTitleProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={styles.bar}>
      {onDelete ? (
        <RoundButton
          Icon={Icons.px24.Trash}
          accessibilityLabel={t('accessibility.deleteLabel')}
          iconColor={colors.danger}
          backgroundColor={colors.background}
          hitSlop={8}
          onPress={onDelete}
        />
      ) : (
        <View style={styles.space} />
      )}
      <FitText accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
        {title}
      </FitText>
      <CloseButton isInBar onPress={onClose} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    padding: 16,
    paddingBottom: 4,
  },
  space: { width: 36 },
  title: { ...Typography.Body17Semibold, flex: 1, textAlign: 'center' },
});
