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

/** Has either an explanation from the service or a translation key. */
interface Failure {
  errorMessage?: string;
  failure?: ErrorTextKey;
}

const getFailure = (error: unknown): Failure =>
  error instanceof RecognitionError
    ? { errorMessage: error.message }
    : { failure: getErrorTextKey(error) };

export interface ForegroundRequest<Data> {
  /** The request is sent again when they change. It waits while they are undefined. */
  inputs: string | undefined;
  send: (signal: AbortSignal) => Promise<Data>;
  onSuccess: (data: Data) => void;
  onFailure: (failure: Failure) => void;
}

/** Sends a request, and repeats it if the app leaves the foreground before the response. */
export function useForegroundRequest<Data>({
  inputs,
  send,
  onSuccess,
  onFailure,
}: ForegroundRequest<Data>) {
  const { t } = useTranslation();
  const [attempt, setAttempt] = useState(0);
  const pendingRequest = useRef<AbortController>(undefined);

  const start = useEffectEvent((signal: AbortSignal) => {
    const finish = (handleResult: () => void) => {
      if (signal.aborted) return;
      pendingRequest.current = undefined;
      handleResult();
    };
    send(signal).then(
      data => finish(() => onSuccess(data)),
      error => finish(() => onFailure(getFailure(error))),
    );
  });

  useEffect(() => {
    if (inputs === undefined) return;
    const controller = new AbortController();
    pendingRequest.current = controller;
    start(controller.signal);
    return () => controller.abort();
  }, [inputs, attempt]);

  useAppState({
    onBackground: () => pendingRequest.current?.abort(),
    onForeground() {
      if (!pendingRequest.current?.signal.aborted) return;
      void showKeepAppOpenAlert(
        t('analysisAfterBackgroundAlert.title'),
        t('analysisAfterBackgroundAlert.ok'),
      );
      setAttempt(last => last + 1);
    },
  });
}
