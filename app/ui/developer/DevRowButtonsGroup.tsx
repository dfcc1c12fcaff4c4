import { type ReactNode } from 'react';
import { type StyleProp, StyleSheet, Text, View, type ViewStyle } from 'react-native';
import { PBTypography, useTheme } from '@/app/ui/theme';

interface DevRowButtonsGroupProps {
  title?: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function DevRowButtonsGroup({ title, style, children }: DevRowButtonsGroupProps) {
  const colors = useTheme();

  return (
    <View style={styles.group}>
      {!!title && (
        <Text accessibilityRole="header" style={[styles.title, { color: colors.text }]}>
          {title}
        </Text>
      )}
      <View
        style={[styles.card, { backgroundColor: colors.card, marginTop: title ? 6 : 24 }, style]}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  group: { alignSelf: 'stretch' },
  title: {
    ...PBTypography.CaptionCaps13Bold,
    textTransform: 'uppercase',
    marginTop: 32,
    marginHorizontal: 16,
  },
  card: { alignSelf: 'stretch', borderRadius: 24, paddingHorizontal: 16 },
});
