import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { StreakView } from '@/app/screens/streak';
import { ShareLogo } from './logos';

/** The picture of a streak that people send to others. */
export function StreakShareView() {
  const { t } = useTranslation();

  return (
    <View style={styles.picture}>
      <StreakView description={t('trackingCaloriesIsTheBest')} />
      <ShareLogo />
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
});
