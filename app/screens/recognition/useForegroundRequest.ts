import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppState } from '@/framework/utils/useAppState';
import { alertAsync } from '@/platform/alerts/alertAsync';
import { getErrorTextKey, type ErrorTextKey } from '@/app/state/getErrorTextKey';

/** The service has responded, but recognized nothing. Only testers see the message. */
export class RecognitionError extends Error {}

let isAlertOpen = false;

/** Shows only one alert, however many requests were interrupted. */
async function showKeepAppOpenAlert(title: string, ok: string) {
  if (isAlertOpen) return;
  isAlertOpen = true;
  await alertAsync(title, '', [{ text: ok }]);
  isAlertOpen = false;
}

type Outcome<Data> =
  | { status: 'running' }
  | { status: 'succeeded'; data: Data }
  /** Has either an explanation from the service or a translation key. */
  | { status: 'failed'; errorMessage?: string; failure?: ErrorTextKey };

/** Sends a request on mount and for new inputs, and repeats it if the app leaves the foreground. */
export function useForegroundRequest<Data>(
  send: (signal: AbortSignal) => Promise<Data>,
  serializedInputs: string,
) {
  const { t } = useTranslation();
  const [attempt, setAttempt] = useState(0);
  const requestKey = `${attempt} ${serializedInputs}`;
  const [finishedRequest, setFinishedRequest] = useState<{
    requestKey: string;
    outcome: Outcome<Data>;
  }>();
  const outcome: Outcome<Data> =
    finishedRequest?.requestKey === requestKey ? finishedRequest.outcome : { status: 'running' };
  const controllerRef = useRef<AbortController>(undefined);
  const sendRequest = useEffectEvent(send);

  useEffect(() => {
    const controller = new AbortController();
    controllerRef.current = controller;
    const finish = (result: Outcome<Data>) => {
      if (!controller.signal.aborted) setFinishedRequest({ requestKey, outcome: result });
    };
    sendRequest(controller.signal).then(
      data => finish({ status: 'succeeded', data }),
      error => {
        finish(
          error instanceof RecognitionError
            ? { status: 'failed', errorMessage: error.message }
            : { status: 'failed', failure: getErrorTextKey(error) },
        );
      },
    );
    return () => controller.abort();
  }, [requestKey]);

  useAppState({
    onBackground: () => {
      if (outcome.status === 'running') controllerRef.current?.abort();
    },
    onForeground: () => {
      if (outcome.status !== 'running' || !controllerRef.current?.signal.aborted) return;
      void showKeepAppOpenAlert(
        t('analysisAfterBackgroundAlert.title'),
        t('analysisAfterBackgroundAlert.ok'),
      );
      setAttempt(last => last + 1);
    },
  });

  return outcome;
}
