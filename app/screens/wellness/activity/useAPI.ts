import { useEffect, useRef, useState } from 'react';
import { useAppState } from '@/framework/utils/useAppState';
import { reportError } from '@/platform/errors/errors';
import { requestRecognition } from '@/app/screens/recognition';
import { toDayKey } from '@/app/state/dates';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

export interface ActivityRecognitionResponse {
  activityName?: string;
  durationInMinutes?: number;
  kcal?: number;
}

const parseNumber = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) && value >= 0 ? value : undefined;

const MAX_DURATION_MINUTES = 24 * 60;

/** Returns `undefined` if no activity was recognized, or if it is longer than a day. */
function parseEstimate(response: unknown): ActivityRecognitionResponse | undefined {
  const { error, activityName, durationInMinutes, kcal } = Object(response) as Record<
    string,
    unknown
  >;
  const minutes = parseNumber(durationInMinutes);
  if (!response || error || (minutes ?? 0) > MAX_DURATION_MINUTES) return undefined;
  return {
    activityName: typeof activityName === 'string' ? activityName.trim() : undefined,
    durationInMinutes: minutes,
    kcal: parseNumber(kcal),
  };
}

const INITIAL_STATE = { loading: false, data: undefined, error: false };

/** Estimates a described activity. Cancels in the background, where phones interrupt requests. */
export function useAPI() {
  const [state, setState] = useState<{
    loading: boolean;
    data?: ActivityRecognitionResponse;
    error: boolean;
  }>(INITIAL_STATE);
  const request = useRef<AbortController>(undefined);

  function reset() {
    request.current?.abort();
    setState(INITIAL_STATE);
  }
  useAppState({ onBackground: reset });
  useEffect(() => () => request.current?.abort(), []);

  async function makeRequest(text: string) {
    request.current?.abort();
    const { signal } = (request.current = new AbortController());
    const { height, gender } = Selectors.UserProperties.getState(store.getState());
    const weight = Selectors.Weights.selectCurrentWeight(store.getState(), toDayKey())?.value;
    setState({ ...INITIAL_STATE, loading: true });

    let data: ActivityRecognitionResponse | undefined;
    try {
      const promptParams = { text, height, weight, gender };
      const endpoint = 'get-calories-by-activity';
      data = parseEstimate(await requestRecognition({ endpoint, promptParams, signal }));
    } catch (error) {
      if (!signal.aborted) reportError(error);
    }
    // Ignore canceled requests: a newer one may be running.
    if (!signal.aborted) setState({ loading: false, data, error: !data });
  }

  return { ...state, makeRequest, reset };
}
