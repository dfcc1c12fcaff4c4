import { StyleSheet, Text, View } from 'react-native';
import { ToggleButton } from '@/app/ui/selection';
import { useIsLargeText } from '@/app/ui/text';
import { Typography, useTheme } from '@/app/ui/theme';

/** Answer that gets a border when selected. Its `label` is shown as a badge. */
export function OutlinedAnswer<Item>({
  data: { label, ...data },
  ...props
}: Parameters<typeof ToggleButton<Item>>[0]) {
  const colors = useTheme();
  const isLargeText = useIsLargeText();

  return (
    <View>
      <ToggleButton
        data={{ ...data, emoji: data.emoji ?? '' }}
        backgroundColor={[colors.card, colors.card]}
        borderColor={[colors.card, colors.dark]}
        animateTextColor={false}
        emojiStyle={Typography.Title20Semibold}
        {...props}
      />
      {label && (
        <View
          pointerEvents="none"
          style={[
            styles.badge,
            isLargeText && styles.aboveEdge,
            { backgroundColor: colors.success },
          ]}
        >
          <Text style={[styles.label, { color: colors.text }]}>{label}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    top: 14,
    end: 14,
    paddingVertical: 6,
    paddingHorizontal: 8,
    borderRadius: 999,
  },
  // A large title leaves no space for the badge.
  aboveEdge: { top: -18 },
  label: Typography.Caption11CapsBold,
});
