import { useTranslation } from 'react-i18next';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Images } from '@/app/assets/images';
import { ActionButton } from '@/app/ui/buttons';
import { type PageProps } from '@/app/ui/pageEngine';
import { type OnboardingData } from '../answers/OnboardingData';
import { OnboardingPageWithBottomImage } from './OnboardingPageWithBottomImage';

/** Asks whether burned calories raise the daily goal. */
export function OnboardingAddCalories(props: PageProps<OnboardingData>) {
  const { t } = useTranslation();
  const { bottom } = useSafeAreaInsets();

  function answer(addBurnedCalories: boolean) {
    props.updateOnboardingData({ addBurnedCalories });
    props.analyticEvents.action(props.pageKey, [addBurnedCalories ? 'yes' : 'no']);
    props.nextPage();
  }

  return (
    <>
      <OnboardingPageWithBottomImage
        {...props}
        title={t('onboarding.pagesUpdated.addCalories.title')}
        description={t('onboarding.pagesUpdated.addCalories.description')}
        image={Images.onboarding.addCalories}
      />
      <View style={[styles.buttons, { bottom: bottom + 16 }]}>
        <ActionButton title={t('no')} onPress={() => answer(false)} style={styles.button} />
        <ActionButton title={t('yes')} onPress={() => answer(true)} style={styles.button} />
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  buttons: { position: 'absolute', start: 16, end: 16, flexDirection: 'row', gap: 16 },
  button: { flex: 1 },
});
