import { useNavigation } from '@react-navigation/native';
import { useTranslation } from 'react-i18next';
import { type StyleProp, Text, View, type ViewStyle } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle } from 'react-native-reanimated';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { usePageTitleStyles } from './PageTitle.styles';

interface PageTitleProps {
  title: string;
  /** How far the page below has scrolled: a line comes between them. */
  translationY?: SharedValue<number>;
  style?: StyleProp<ViewStyle>;
}

const LINE_SHOWN_AT = 16;

/** The title bar of a page, with the way back. */
export function PageTitle({ title, translationY, style }: PageTitleProps) {
  const { t } = useTranslation();
  const navigation = useNavigation();
  const styles = usePageTitleStyles();
  const separatorStyle = useAnimatedStyle(() => ({
    opacity: Math.min(Math.max((translationY?.get() ?? 0) / LINE_SHOWN_AT, 0), 1),
  }));

  return (
    <View style={[styles.bar, style]}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      <IconButton
        Icon={Icons.px24.ArrowLeft}
        accessibilityLabel={t('accessibility.closeButtonLabel')}
        hitSlop={{ top: 10, bottom: 10, left: 16, right: 30 }}
        onPress={navigation.goBack}
        style={styles.back}
      />
      <Animated.View style={[styles.separator, separatorStyle]} />
    </View>
  );
}
