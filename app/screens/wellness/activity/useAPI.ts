import { useEffect, useRef, useState } from 'react';
import { useAppState } from '@/framework/utils/useAppState';
import { reportError } from '@/platform/errors/errors';
import { requestRecognition } from '@/app/screens/recognition';
import { Selectors } from '@/app/state/redux';
import { store } from '@/app/state/store';

export interface ActivityRecognitionResponse {
  activityName?: string;
  durationInMinutes?: number;
  kcal?: number;
}

const readNumber = (value: unknown) =>
  typeof value === 'number' && Number.isFinite(value) && value >= 0 ? value : undefined;

const LONGEST_MINUTES = 24 * 60;

/** What can be used of the answer; nothing when the service understood no activity, or one of days. */
function readEstimate(answer: unknown): ActivityRecognitionResponse | undefined {
  const { error, activityName, durationInMinutes, kcal } = Object(answer) as Record<
    string,
    unknown
  >;
  const minutes = readNumber(durationInMinutes);
  if (!answer || error || (minutes ?? 0) > LONGEST_MINUTES) return undefined;
  return {
    activityName: typeof activityName === 'string' ? activityName.trim() : undefined,
    durationInMinutes: minutes,
    kcal: readNumber(kcal),
  };
}

const AT_REST = { loading: false, data: undefined, error: false };

/**
 * Has the service estimate an activity that is described in words. A phone cuts off requests of apps
 * in the background: there everything returns to the start, and the person asks anew.
 */
export function useAPI() {
  const [state, setState] = useState<{
    loading: boolean;
    data?: ActivityRecognitionResponse;
    error: boolean;
  }>(AT_REST);
  const request = useRef<AbortController>(undefined);

  function reset() {
    request.current?.abort();
    setState(AT_REST);
  }
  useAppState({ onBackground: reset });
  useEffect(() => () => request.current?.abort(), []);

  async function makeRequest(text: string) {
    request.current?.abort();
    const { signal } = (request.current = new AbortController());
    const { height, gender } = Selectors.UserProperties.getState(store.getState());
    const weight = Selectors.Weights.selectCurrentWeight(store.getState())?.value;
    setState({ ...AT_REST, loading: true });

    let data: ActivityRecognitionResponse | undefined;
    try {
      const promptParams = { text, height, weight, gender };
      const endpoint = 'get-calories-by-activity';
      data = readEstimate(await requestRecognition({ endpoint, promptParams, signal }));
    } catch (error) {
      if (!signal.aborted) reportError(error);
    }
    // Given up, it has nothing to say: a newer request may be running.
    if (!signal.aborted) setState({ loading: false, data, error: !data });
  }

  return { ...state, makeRequest, reset };
}
