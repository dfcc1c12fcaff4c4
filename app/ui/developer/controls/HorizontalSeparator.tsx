import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useTheme } from '@/app/ui/theme';

export function HorizontalSeparator({ style }: { style?: StyleProp<ViewStyle> }) {
  const { C2 } = useTheme();
  return <View style={[styles.line, { backgroundColor: C2 }, style]} />;
}

const styles = StyleSheet.create({
  line: { height: 2, alignSelf: 'stretch', marginVertical: 24 },
});
