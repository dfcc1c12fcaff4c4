import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { Text, View } from 'react-native';
import { Pictures } from '@/app/assets/pictures';
import { useFavoritesStyles } from './Favorites.styles';

export function NoFavorites() {
  const { t } = useTranslation();
  const styles = useFavoritesStyles();

  return (
    <View style={styles.nothing}>
      <Image
        accessibilityLabel=""
        source={Pictures.meal.noFavorites}
        contentFit="contain"
        style={styles.picture}
      />
      <Text style={styles.nothingTitle}>{t('favoriteMeal.empty.title')}</Text>
      <Text style={styles.nothingText}>{t('favoriteMeal.empty.description')}</Text>
    </View>
  );
}
