import { type ReactNode } from 'react';
import {
  ActivityIndicator,
  type StyleProp,
  StyleSheet,
  Text,
  View,
  type ViewStyle,
} from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { PressableScale } from '@/app/ui/buttons';
import { SwitchIndicator } from '@/app/ui/fields';
import { type IconComponent, Icons } from '@/app/ui/icons';
import { AutoSizeText } from '@/app/ui/text';
import { Typography, useTheme, withAlpha } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';

interface CustomRowButtonProps {
  title: string;
  /** Secondary text after the title. */
  titleSpan?: string;
  description?: string;
  /** The current value, shown before the chevron. */
  detail?: string;
  detailColor?: string;
  Icon?: IconComponent;
  iconColor?: string;
  titleColor?: string;
  /** Turns the row into a switch. */
  isOn?: boolean;
  /** Replaces the detail and the chevron. `null` hides them. */
  children?: ReactNode;
  isLoading?: boolean;
  disabled?: boolean;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
}

/** Margins, icon and chevron. */
const RESERVED_WIDTH = 128;
/** Additional width of a switch. */
const SWITCH_WIDTH = 28;

const FADE = { duration: 120 };

export function CustomRowButton({
  title,
  titleSpan,
  description,
  detail,
  detailColor,
  Icon,
  iconColor,
  titleColor,
  isOn,
  children,
  isLoading = false,
  disabled = false,
  onPress,
  style,
}: CustomRowButtonProps) {
  const colors = useTheme();
  const joinLabel = useJoinLabel();
  const opacity = useSharedValue(1);
  const contentStyle = useAnimatedStyle(() => ({ opacity: opacity.get() }));
  const isSwitch = isOn !== undefined;
  const hasCustomEnd = children !== undefined && children !== false;
  const reservedWidth = RESERVED_WIDTH + (isSwitch ? SWITCH_WIDTH : 0);
  const texts = [titleSpan ? `${title} ${titleSpan}` : title, description, detail];

  function renderEnd() {
    if (isLoading) return <ActivityIndicator size="small" color={colors.textSecondary} />;
    if (isSwitch) return <SwitchIndicator selected={isOn} />;
    return hasCustomEnd ? children : <Icons.px24.ChevronRight fill={colors.muted} />;
  }

  return (
    <PressableScale
      accessibilityRole={isSwitch ? 'switch' : 'button'}
      accessibilityLabel={joinLabel(...texts)}
      aria-checked={isOn}
      aria-busy={isLoading || undefined}
      disabled={isLoading || disabled}
      withHaptic
      onPress={onPress}
      onPressIn={() => opacity.set(withTiming(0.64, FADE))}
      onPressOut={() => opacity.set(withTiming(1, FADE))}
      containerStyle={style}
    >
      <Animated.View
        aria-hidden
        style={[styles.row, !!description && styles.withDescription, contentStyle]}
      >
        {Icon && <Icon fill={iconColor ?? withAlpha(colors.text, 0.48)} />}
        <View style={styles.texts}>
          <View style={styles.titles}>
            <AutoSizeText
              reservedWidth={reservedWidth}
              charWidth={0.62}
              style={[styles.title, { color: titleColor ?? colors.text }]}
            >
              {title}
              {!!titleSpan && (
                <Text style={{ color: colors.textSecondary }}>{` ${titleSpan}`}</Text>
              )}
            </AutoSizeText>
            {!!description && (
              <Text style={[styles.description, { color: colors.textSecondary }]}>
                {description}
              </Text>
            )}
          </View>
          {!!detail && !isLoading && !hasCustomEnd && (
            <AutoSizeText
              reservedWidth={reservedWidth}
              charWidth={0.62}
              style={[styles.detail, { color: detailColor ?? colors.textSecondary }]}
            >
              {detail}
            </AutoSizeText>
          )}
        </View>
        <View style={styles.end}>{renderEnd()}</View>
      </Animated.View>
    </PressableScale>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingVertical: 8,
    paddingHorizontal: 12,
  },
  withDescription: { minHeight: 64 },
  // The detail wraps below the title if both don't fit.
  texts: { flex: 1, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 12 },
  titles: { flexGrow: 1, maxWidth: '100%', gap: 2 },
  title: Typography.Body17Medium,
  description: Typography.Caption12Regular,
  detail: { ...Typography.Body17Regular, maxWidth: '100%' },
  end: { marginStart: -4, pointerEvents: 'none' },
});
