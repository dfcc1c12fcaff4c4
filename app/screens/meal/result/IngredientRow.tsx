import { useTranslation } from 'react-i18next';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { usePunctuation } from '@/app/locales/usePunctuation';
import { IconButton, PressableScale } from '@/app/ui/buttons';
import { withHapticTap } from '@/app/ui/gestures/Haptics';
import { type IconComponent } from '@/app/ui/icons';
import { useFoodLabel } from '@/app/ui/text/useFoodLabel';
import { circle, useTheme } from '@/app/ui/theme';
import { useJoinLabel } from '@/app/ui/text/useJoinLabel';
import { IngredientTexts, type IngredientTextsProps } from './IngredientTexts';

interface IngredientRowProps extends IngredientTextsProps {
  inset: number;
  /** Includes the space for the button. */
  paddingEnd: number;
  /** Without it, the row is read-only. */
  onPress?: () => void;
  /**
   * At the end of the row. Without its `onPress` it is only an icon, and the row handles the press.
   */
  button?: { Icon: IconComponent; label?: string; onPress?: () => void };
  isSeparatorHidden?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function IngredientRow({
  inset,
  paddingEnd,
  onPress,
  button,
  isSeparatorHidden = false,
  style,
  ...texts
}: IngredientRowProps) {
  const { t } = useTranslation();
  const { colon } = usePunctuation();
  const joinLabel = useJoinLabel();
  const getFoodLabel = useFoodLabel();
  const colors = useTheme();
  const { title, amountText, kcal, isDeleted } = texts;
  const label = getFoodLabel(
    joinLabel(title, amountText),
    kcal,
    ...(['carbs', 'protein', 'fat'] as const).map(
      macro => `${t(macro)} ${t('gram', { count: texts[macro] })}`,
    ),
  );

  const contentStyle = [styles.content, { paddingStart: inset, paddingEnd }];
  const buttonStyle = [styles.button, { end: inset, backgroundColor: colors.background }];

  return (
    <View style={[styles.row, style]}>
      {onPress ? (
        <PressableScale
          accessibilityLabel={label}
          disabled={isDeleted}
          withHaptic
          onPress={onPress}
          style={contentStyle}
        >
          <View aria-hidden>
            <IngredientTexts {...texts} />
          </View>
        </PressableScale>
      ) : (
        // Browsers ignore labels of elements without a role.
        <View accessible accessibilityRole="image" accessibilityLabel={label} style={contentStyle}>
          <IngredientTexts {...texts} />
        </View>
      )}
      {button?.onPress && (
        <IconButton
          Icon={button.Icon}
          accessibilityLabel={[button.label, title].join(colon)}
          fillColor={colors.text}
          onPress={withHapticTap(button.onPress)}
          style={buttonStyle}
        />
      )}
      {button && !button.onPress && (
        <View aria-hidden style={[buttonStyle, styles.icon]}>
          <button.Icon fill={colors.text} />
        </View>
      )}
      {!isSeparatorHidden && <View style={[styles.separator, { backgroundColor: colors.fill }]} />}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { justifyContent: 'center' },
  content: { minHeight: 88, justifyContent: 'center', paddingVertical: 16 },
  button: { ...circle(36), position: 'absolute' },
  icon: { pointerEvents: 'none' },
  separator: {
    position: 'absolute',
    bottom: 0,
    start: 16,
    end: 16,
    height: StyleSheet.hairlineWidth,
  },
});
