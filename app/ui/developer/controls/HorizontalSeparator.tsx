import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/app/ui/theme';

export function HorizontalSeparator({ style }: { style?: StyleProp<ViewStyle> }) {
  const colors = useTheme();
  return <View style={[styles.line, { backgroundColor: colors.card }, style]} />;
}

const styles = StyleSheet.create({
  line: { height: 2, alignSelf: 'stretch', marginVertical: 24 },
});
