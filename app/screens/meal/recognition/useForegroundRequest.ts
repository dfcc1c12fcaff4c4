import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { useAppState } from '@/framework/utils/useAppState';
import { showAlert } from '@/platform/alert';

/** A failure that the service explained, for testers. */
export class RecognitionFailure extends Error {}

type Outcome<Answer> =
  | { status: 'running' | 'aborted' }
  | { status: 'succeeded'; data: Answer }
  | { status: 'failed'; errorMessage?: string };

/**
 * Sends a request at once and again when `inputs` change. The phone cuts off requests of apps in the
 * background, so it is given up there and sent anew on the return.
 */
export function useForegroundRequest<Answer>(
  send: (signal: AbortSignal) => Promise<Answer>,
  inputs: string,
) {
  const { t } = useTranslation();
  const running = useRef<AbortController>(undefined);
  const [outcome, setOutcome] = useState<Outcome<Answer>>({ status: 'running' });

  const start = useEffectEvent(async () => {
    running.current?.abort();
    const own = new AbortController();
    running.current = own;
    const finish = (next: Outcome<Answer>) => {
      if (running.current !== own || own.signal.aborted) return;
      running.current = undefined;
      setOutcome(next);
    };
    setOutcome({ status: 'running' });
    try {
      finish({ status: 'succeeded', data: await send(own.signal) });
    } catch (error) {
      const errorMessage = error instanceof RecognitionFailure ? error.message : undefined;
      finish({ status: 'failed', errorMessage });
    }
  });

  useEffect(() => {
    void start();
    return () => running.current?.abort();
  }, [inputs]);

  useAppState({
    onBackground: () => {
      if (!running.current) return;
      running.current.abort();
      running.current = undefined;
      setOutcome({ status: 'aborted' });
    },
    onForeground: () => {
      if (outcome.status !== 'aborted') return;
      showAlert(t('analysisAfterBackgroundAlert.title'), '', [
        { text: t('analysisAfterBackgroundAlert.ok') },
      ]);
      void start();
    },
  });

  return { outcome, retry: () => void start() };
}
