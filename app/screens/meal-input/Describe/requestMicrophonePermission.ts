import { i18n } from '@/framework/i18n/i18n';
import { AnalyticsEvents } from '@/framework/events/AnalyticsEvents';
import { alertAsync } from '@/platform/alerts/alertAsync';
import { openAppSettings } from '@/platform/device/appSettings';
import { isInForeground, waitForForeground } from '@/platform/foreground';
import { speechRecognition } from '@/platform/speech/speechRecognition';
import { PresentationQueue } from '@/app/ui/presentation/PresentationQueue';

const track = (step: 'Show' | 'Action', value?: 'Allow' | 'Deny') =>
  AnalyticsEvents.Permissions.action('Microphone', step, value);

/** Explains how to allow the microphone in the settings. */
export const showMicrophoneDeniedAlert = () =>
  alertAsync(
    i18n.t('allowMicrophoneAndSpeechRecognitionTitle'),
    i18n.t('allowMicrophoneAndSpeechRecognition'),
    [
      { text: i18n.t('cancel'), style: 'cancel' },
      ...(openAppSettings ? [{ text: i18n.t('inSettings'), onPress: openAppSettings }] : []),
    ],
    { cancelable: true },
  );

async function ensureMicrophonePermission() {
  const permission = await speechRecognition.checkMicrophone();
  if (permission !== 'undetermined') return permission === 'granted';
  track('Show');
  const isGranted = await speechRecognition.requestMicrophone();
  track('Action', isGranted ? 'Allow' : 'Deny');
  return isGranted;
}

/** Resolves to whether the permission was granted. */
export const requestMicrophonePermission = () =>
  PresentationQueue.run({
    // Used on all platforms, despite its name.
    id: 'native:speech-permissions-android',
    type: 'native',
    async run() {
      if (!isInForeground()) await waitForForeground();
      const isGranted = await ensureMicrophonePermission();
      if (!isGranted) await showMicrophoneDeniedAlert();
      return isGranted;
    },
  });
