import { type StyleProp, type TextStyle, type ViewProps } from 'react-native';
import { type SharedValue } from 'react-native-reanimated';

export interface ReanimatedTextProps {
  text: SharedValue<string> | SharedValue<number>;
  style?: StyleProp<TextStyle>;
  pointerEvents?: ViewProps['pointerEvents'];
}
