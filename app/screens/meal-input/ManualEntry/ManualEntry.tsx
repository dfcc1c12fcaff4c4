import { View } from 'react-native';

export function ManualEntry(_: { selectedDate?: string }) {
  return <View />;
}
