import { Image } from 'expo-image';
import { Text, View } from 'react-native';
import { useGoodPhotoModalStyles } from './GoodPhotoModal.styles';

interface PhotoExampleProps {
  picture: number;
  badge: number;
  caption: string;
}

export function PhotoExample({ picture, badge, caption }: PhotoExampleProps) {
  const styles = useGoodPhotoModalStyles();

  return (
    <View style={styles.example}>
      <Image source={picture} style={styles.picture} />
      <Image source={badge} style={styles.badge} />
      <Text style={styles.caption}>{caption}</Text>
    </View>
  );
}
