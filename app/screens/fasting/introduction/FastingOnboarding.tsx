import { useEffect } from 'react';
import { useTranslation } from 'react-i18next';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { FastingModeKey } from '@/app/state/fasting/types';
import { Actions } from '@/app/state/redux';
import { useAppDispatch } from '@/app/state/store';
import { IconButton } from '@/app/ui/buttons';
import { Icons } from '@/app/ui/icons';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import {
  createPageMap,
  FlowScreen,
  createPageBuilder,
  useOnboardingEngine,
} from '@/app/ui/pageEngine';
import { AboutPage } from './AboutPage';
import { getInitialFastingState } from './getInitialFastingState';
import { PlansPage } from './PlansPage';
import { SchedulePage } from './SchedulePage';
import { StagesPage } from './StagesPage';
import { type FastingAnswers } from './types';

const page = createPageBuilder<FastingAnswers>();

const KEYS = { about: 'About', stages: 'Stages', plans: 'Plans', schedule: 'Schedule' };

const PAGES = createPageMap<FastingAnswers, keyof typeof KEYS>(
  {
    about: page({ bottomButton: {}, Component: AboutPage }),
    stages: page({ bottomButton: {}, Component: StagesPage }),
    plans: page({ bottomButton: {}, dataKey: 'plan', Component: PlansPage }),
    schedule: page({
      bottomButton: { titleKey: 'continue' },
      dataKey: 'eatingTime',
      Component: SchedulePage,
    }),
  },
  KEYS,
  { about: 'stages', stages: 'plans', plans: 'schedule' },
);

export function FastingOnboarding({
  navigation,
  route,
}: ScreenProps<typeof NavigatorScreens.FastingOnboarding>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();

  function finish({ plan, eatingTime = Date.now() }: FastingAnswers) {
    dispatch(Actions.Fasting.update(getInitialFastingState(plan, eatingTime)));
    dispatch(Actions.UserProperties.update({ isFastingOnboardingCompleted: true }));
    route.params.onCompleteOnboarding();
    navigation.goBack();
  }

  const engine = useOnboardingEngine<FastingAnswers>({
    initialData: { plan: FastingModeKey.sixteenEight },
    initialPageKey: KEYS.about,
    pages: PAGES,
    onFinish: finish,
    analyticEvents: AnalyticsEvents.FastingOnboarding,
  });

  useEffect(() => AnalyticsEvents.FastingOnboarding.start(), []);

  return (
    <FlowScreen
      engine={engine}
      title={t('fasting.onboarding.title')}
      end={
        <IconButton
          Icon={Icons.px24.Cross15}
          accessibilityLabel={t('accessibility.closeButtonLabel')}
          onPress={navigation.goBack}
        />
      }
    />
  );
}
