import { useState } from 'react';
import { Pressable, type StyleProp, StyleSheet, Text, type ViewStyle } from 'react-native';
import { HitArea } from '@/app/ui/buttons';
import { PBTypography, useTheme } from '@/app/ui/theme';

interface ExpandableContentProps {
  title: string;
  /** Pass a function if the text is expensive to create. It is called when the row expands. */
  content: string | (() => string);
  style?: StyleProp<ViewStyle>;
}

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
