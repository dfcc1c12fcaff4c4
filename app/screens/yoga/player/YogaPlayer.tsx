import { StatusBar } from 'expo-status-bar';
import { useEffect, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { alertAsync } from '@/platform/alerts/alertAsync';
import { lockToPortrait } from '@/platform/device/orientation';
import { reportError } from '@/platform/errors/errors';
import { AnalyticsYogaAction } from '@/framework/events/actions';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { ConfigNames } from '@/framework/remoteConfig/ConfigNames';
import { RemoteConfig } from '@/framework/remoteConfig/RemoteConfig';
import { Actions, Selectors } from '@/app/state/redux';
import { useAppDispatch, useAppSelector } from '@/app/state/store';
import { type ScreenProps } from '@/app/ui/navigation/routeParams';
import { type NavigatorScreens } from '@/app/ui/navigation/routes';
import { type YogaCourse } from '../yogaCourses';
import { useCourse } from '../useCourse';
import { FullScreenTip } from './FullScreenTip';
import { usePlayerOrientation } from './usePlayerOrientation';
import { type InitialPlayback, VideoPlayer } from './VideoPlayer';

const ROTATION_MS = 500;

function getSource({ video: { uri, altUrl, localPath } }: YogaCourse) {
  if (localPath) return localPath;
  const isMainServer = RemoteConfig.getValueLikeString(ConfigNames.CONTENT_CLOUD) === 'cloudinary';
  return { uri: isMainServer ? uri : altUrl };
}

export function YogaPlayer({ navigation, route }: ScreenProps<typeof NavigatorScreens.YogaPlayer>) {
  const { t } = useTranslation();
  const dispatch = useAppDispatch();
  const course = useCourse(route.params.key);
  const [source] = useState(() => course && getSource(course));
  const { isVideoFullscreenTipShowed } = useAppSelector(Selectors.UserProperties.getState);
  const { isLandscape, rotate } = usePlayerOrientation();
  const [initialPlayback, setInitialPlayback] = useState<InitialPlayback>({
    startSeconds: 0,
    initialMuted: false,
  });
  const [attempt, setAttempt] = useState(1);
  const isConfirming = useRef(false);

  useEffect(() => AnalyticsEvents.Wellness.Yoga.action(AnalyticsYogaAction.start), []);

  /** Go back only while this screen is focused; otherwise another screen would be popped. */
  function closePlayer() {
    if (navigation.isFocused()) navigation.goBack();
  }

  function goBack() {
    if (!isLandscape) return closePlayer();
    lockToPortrait().catch(error => reportError(error));
    setTimeout(closePlayer, ROTATION_MS);
  }

  async function confirmExit() {
    if (isConfirming.current) return;
    isConfirming.current = true;
    await alertAsync(t('yoga.alert.title'), t('yoga.alert.description'), [
      { text: t('yoga.alert.no'), style: 'cancel' },
      { text: t('yoga.alert.yes'), style: 'destructive', onPress: goBack },
    ]);
    isConfirming.current = false;
  }

  if (!course || !source) return null;

  const texts = { title: t(course.title), subtitle: t(course.subtitle) };

  return (
    <>
      <StatusBar style="light" />
      {isVideoFullscreenTipShowed ? (
        <VideoPlayer
          key={attempt}
          {...texts}
          {...initialPlayback}
          source={source}
          timecodes={course.video.timecodes}
          videoTotalDuration={course.durationInSeconds}
          isLandscape={isLandscape}
          onRotatePress={rotate}
          onBackPress={isEnded => (isEnded ? goBack() : void confirmExit())}
          onRetry={next => {
            setInitialPlayback(next);
            setAttempt(attempt + 1);
          }}
        />
      ) : (
        <FullScreenTip
          {...texts}
          muted={initialPlayback.initialMuted}
          onMutePress={initialMuted => setInitialPlayback({ ...initialPlayback, initialMuted })}
          onBackPress={closePlayer}
          onConfirm={() =>
            dispatch(Actions.UserProperties.update({ isVideoFullscreenTipShowed: true }))
          }
        />
      )}
    </>
  );
}
