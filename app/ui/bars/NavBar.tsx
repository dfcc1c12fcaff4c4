import { type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type SharedValue } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RoundButton } from '@/app/ui/buttons';
import { FitText } from '@/app/ui/text';
import { Icons } from '@/app/ui/icons';
import { Typography, useTheme } from '@/app/ui/theme';
import { ScrollLine } from './ScrollLine';

/** Height of the bar without the safe area. Screens reserve it at the top. */
export const NAV_BAR_HEIGHT = 68;

interface NavBarProps {
  title: string;
  /** Scroll offset of the page, which fades in the bar's bottom border. */
  translationY?: SharedValue<number>;
  onClosePress?: () => void;
  /** Controls at the end of the bar. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
}

/** Title bar of a tab or a full-screen page. */
export function NavBar({ title, translationY, onClosePress, children, style }: NavBarProps) {
  const { t } = useTranslation();
  const colors = useTheme();
  const { top } = useSafeAreaInsets();

  return (
    <View style={[styles.bar, { paddingTop: top, backgroundColor: colors.card }, style]}>
      <View style={styles.row}>
        <View style={styles.titleContainer}>
          <FitText accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
            {title}
          </FitText>
        </View>
        {children}
        {onClosePress && (
          <RoundButton
            Icon={Icons.px24.Cross}
            accessibilityLabel={t('accessibility.closeButtonLabel')}
            onPress={onClosePress}
          />
        )}
      </View>
      <ScrollLine translationY={translationY} />
    </View>
  );
}

const styles = StyleSheet.create({
  bar: { alignSelf: 'stretch' },
  row: {
    minHeight: NAV_BAR_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 16,
  },
  titleContainer: { flex: 1 },
  // Keeps the tall Arabic glyphs from being clipped.
  title: { ...Typography.Title30Bold, paddingVertical: 6, marginVertical: -6 },
});
