import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { IconButton } from '@/app/ui/buttons';
import { PBTypography, useTheme } from '@/app/ui/theme';

import { PBIcons } from '@/app/ui/icons/PBIcons';

interface PBNavBarProps {
  title?: string;
  onBackPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

export function PBNavBar({ title, onBackPress, style }: PBNavBarProps) {
  const { t } = useTranslation();
  const colors = useTheme();

  return (
    <View style={[styles.bar, style]}>
      {!!title && (
        <View pointerEvents="none" style={styles.titleContainer}>
          <Text
            accessibilityRole="header"
            numberOfLines={2}
            style={[styles.title, { color: colors.text }]}
          >
            {title}
          </Text>
        </View>
      )}
      <IconButton
        Icon={PBIcons.ArrowLeftRounded}
        accessibilityLabel={t('accessibility.backButtonLabel')}
        fillColor={colors.text}
        onPress={onBackPress}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    height: 56,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
  },
  titleContainer: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    start: 56,
    end: 56,
    justifyContent: 'center',
  },
  title: { ...PBTypography.Headline20Semibold, textAlign: 'center' },
});
