import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppState } from '@/framework/utils/useAppState';
import { alertAsync } from '@/platform/alerts/alertAsync';
import { getErrorTextKey, type ErrorTextKey } from '@/app/state/getErrorTextKey';

/** A failure that the service explained, for testers. */
export class RecognitionError extends Error {}

let isAdviceShown = false;

/** Once at a time, however often the person leaves and however many requests are cut off. */
async function adviseToStay(title: string, ok: string) {
  if (isAdviceShown) return;
  isAdviceShown = true;
  await alertAsync(title, '', [{ text: ok }]);
  isAdviceShown = false;
}

type Outcome<Answer> =
  | { status: 'running' }
  | { status: 'succeeded'; data: Answer }
  /** With either what the service has explained, or why nothing came of it. */
  | { status: 'failed'; errorMessage?: string; failure?: ErrorTextKey };

/**
 * Sends a request at once and again when `inputs` change. The phone cuts off requests of apps in the
 * background, so it is given up there and sent anew on the return.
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
