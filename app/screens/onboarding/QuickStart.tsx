import { Image } from 'expo-image';
import { useTranslation } from 'react-i18next';
import { StyleSheet, Text, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Pictures } from '@/app/assets/pictures';
import { ActionButton } from '@/app/ui/buttons';
import { Typography, useTheme } from '@/app/ui/theme';
import { startWithUsualAnswers } from './startWithUsualAnswers';

function useQuickStartStyles() {
  const theme = useTheme();
  const { top } = useSafeAreaInsets();

  return StyleSheet.create({
    screen: { flex: 1, alignItems: 'center', paddingTop: top + 72, backgroundColor: theme.C1 },
    picture: { width: '100%', flex: 1, maxHeight: 360 },
    title: {
      ...Typography.Title28Bold,
      color: theme.C3,
      textAlign: 'center',
      marginTop: 32,
      marginHorizontal: 24,
      marginBottom: 120,
    },
  });
}

/** The one page that leads into the app. */
export function QuickStart() {
  const { t } = useTranslation();
  const styles = useQuickStartStyles();

  return (
    <View style={styles.screen}>
      <Image source={Pictures.onboarding.intro} contentFit="contain" style={styles.picture} />
      <Text style={styles.title}>{t('onboarding.pagesUpdated.intro.title')}</Text>
      <ActionButton fixedToBottom title={t('onboarding.next')} onPress={startWithUsualAnswers} />
    </View>
  );
}
