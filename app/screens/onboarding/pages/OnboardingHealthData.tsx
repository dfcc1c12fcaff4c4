import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { isIOS } from '@/platform/os';
import { Images } from '@/app/assets/images';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { type PageProps } from '@/app/ui/pageEngine';
import { OnboardingPageWithImage } from './OnboardingPageWithImage';

export function OnboardingHealthData(props: PageProps) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  // Prevents the wellness tab from offering the integration again.
  useEffect(() => {
    dispatch(Actions.UserProperties.update({ wellnessSyncScreenWasShown: true }));
  }, [dispatch]);

  return isIOS() ? (
    <OnboardingPageWithImage
      {...props}
      image={Images.onboarding.appleHealthSync}
      title={t('wellness.sync.title')}
      description={t('wellness.sync.connectAppleHealth')}
    />
  ) : (
    <OnboardingPageWithImage
      {...props}
      image={Images.onboarding.healthConnectSync}
      title={t('wellness.sync.titleAndroid')}
      description={t('onboarding.pagesUpdated.healthData.descriptionAndroid')}
    />
  );
}
