import { View } from 'react-native';

export function Favorites(_: { selectedDate?: string }) {
  return <View />;
}
