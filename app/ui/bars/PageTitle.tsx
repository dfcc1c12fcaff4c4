import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';
import { ScrollLine } from './ScrollLine';

interface PageTitleProps {
  title: string;
  /** Scroll offset of the page, which fades in the bar's bottom border. */
  translationY?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}

/** Title bar with a back button. */
export function PageTitle({ title, translationY, style }: PageTitleProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation();

  return (
    <View style={[styles.bar, { paddingTop: top }, style]}>
      <AutoSizeText
        reservedWidth={2 * BACK_BUTTON_WIDTH}
        accessibilityRole="header"
        style={[styles.title, { color: colors.text }]}
      >
        {title}
      </AutoSizeText>
      <IconButton
        Icon={Icons.px24.ArrowLeft}
        accessibilityLabel={t('accessibility.backButtonLabel')}
        hitSlop={{ top: 10, bottom: 10, left: 16, right: 30 }}
        onPress={navigation.goBack}
        style={styles.back}
      />
      <ScrollLine translationY={translationY} />
    </View>
  );
}

const BACK_BUTTON_WIDTH = 48;

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch', alignItems: 'center' },
  title: {
    ...Typography.Body17Semibold,
    textAlign: 'center',
    marginVertical: 11,
    marginHorizontal: BACK_BUTTON_WIDTH,
  },
  back: { position: 'absolute', start: 16, bottom: 10 },
});
