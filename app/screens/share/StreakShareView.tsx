import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { type ShareRouteParams } from '@/app/ui/navigation/routeParams';
import { GoldStreakView, SilverStreakView, StreakView } from '@/app/screens/streak';
import { ShareLogo } from './logos';

/** The image that is shared for a streak. Currently, no screen shares the gold or silver one. */
export function StreakShareView({ type }: { type: ShareRouteParams['type'] }) {
  const { t } = useTranslation();

  return (
    <View style={styles.image}>
      {type === 'goldStreak' && <GoldStreakView />}
      {type === 'silverStreak' && <SilverStreakView />}
      {type === 'streak' && <StreakView description={t('trackingCaloriesIsTheBest')} />}
      <ShareLogo />
    </View>
  );
}

const styles = StyleSheet.create({
  image: { ...StyleSheet.absoluteFill, alignItems: 'center', overflow: 'hidden' },
});
