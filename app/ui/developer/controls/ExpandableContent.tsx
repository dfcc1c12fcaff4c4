import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { HitArea } from '@/app/ui/buttons';
import { PBTypography, useTheme } from '@/app/ui/theme';

interface ExpandableContentProps {
  title: string;
  /** A function is asked at each unfolding: for texts that take long to make. */
  content: string | (() => string);
  style?: StyleProp<ViewStyle>;
}

/** A title that unfolds the text below it. */
export function ExpandableContent({ title, content, style }: ExpandableContentProps) {
  const colors = useTheme();
  const [isExpanded, setExpanded] = useState(false);

  return (
    <Pressable
      accessibilityRole="button"
      aria-expanded={isExpanded}
      hitSlop={20}
      onPress={() => setExpanded(!isExpanded)}
      style={({ pressed }) => [style, pressed && styles.pressed]}
    >
      <HitArea hitSlop={20} />
      <Text style={[styles.title, { color: colors.text }]}>{title}</Text>
      {isExpanded && (
        <Text style={[styles.content, { color: colors.text }]}>
          {typeof content === 'string' ? content : content()}
        </Text>
      )}
    </Pressable>
  );
}

const styles = StyleSheet.create({
  pressed: { opacity: 0.9 },
  title: PBTypography.Headline17Medium,
  content: { ...PBTypography.Subheadline15Regular, opacity: 0.8, marginTop: 8 },
});
