import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppState } from '@/framework/utils/useAppState';
import { alertAsync } from '@/platform/alerts/alertAsync';
import { getErrorTextKey, type ErrorTextKey } from '@/app/state/getErrorTextKey';

/** Failure with an explanation from the service, for testers. */
export class RecognitionError extends Error {}

let isAdviceShown = false;

/** Shows only one alert, however many requests were interrupted. */
async function adviseToStay(title: string, ok: string) {
  if (isAdviceShown) return;
  isAdviceShown = true;
  await alertAsync(title, '', [{ text: ok }]);
  isAdviceShown = false;
}

type Outcome<Answer> =
  | { status: 'running' }
  | { status: 'succeeded'; data: Answer }
  /** Has either an explanation from the service or a translation key. */
  | { status: 'failed'; errorMessage?: string; failure?: ErrorTextKey };

/**
 * Sends a request on mount and whenever `inputs` change. Phones interrupt requests of apps in the
 * background, so it is aborted there and sent again when the user returns.
 */
export function useForegroundRequest<Answer>(
  send: (signal: AbortSignal) => Promise<Answer>,
  inputs: string,
) {
  const { t } = useTranslation();
  const [attempt, setAttempt] = useState(0);
  const run = `${attempt} ${inputs}`;
  const [settled, setSettled] = useState<{ run: string; outcome: Outcome<Answer> }>();
  const outcome: Outcome<Answer> = settled?.run === run ? settled.outcome : { status: 'running' };
  const request = useRef<AbortController>(undefined);
  const ask = useEffectEvent(send);

  useEffect(() => {
    const own = new AbortController();
    request.current = own;
    const settle = (result: Outcome<Answer>) => {
      if (!own.signal.aborted) setSettled({ run, outcome: result });
    };
    ask(own.signal).then(
      data => settle({ status: 'succeeded', data }),
      error => {
        settle(
          error instanceof RecognitionError
            ? { status: 'failed', errorMessage: error.message }
            : { status: 'failed', failure: getErrorTextKey(error) },
        );
      },
    );
    return () => own.abort();
  }, [run]);

  useAppState({
    onBackground: () => {
      if (outcome.status === 'running') request.current?.abort();
    },
    onForeground: () => {
      if (outcome.status !== 'running' || !request.current?.signal.aborted) return;
      void adviseToStay(
        t('analysisAfterBackgroundAlert.title'),
        t('analysisAfterBackgroundAlert.ok'),
      );
      setAttempt(last => last + 1);
    },
  });

  return outcome;
}
