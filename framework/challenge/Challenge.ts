/*
 * Keeps the progress of a challenge in the store and asks for new notifications after a start or a
 * step. Starting makes the challenge available from today; completing a step moves that date to
 * tomorrow or, at the last step, clears it and marks the challenge as completed. The number of
 * steps lives in a module variable, so init has to run before steps are completed.
 */
import dayjs from 'dayjs';
import { Notifications } from '@/framework/notifications/Notifications';
import { PBRedux } from '@/framework/redux/PBRedux';
import { store } from '@/framework/shared';

export interface ChallengeConfig {
  stepsInChallenge: number;
}

const { Actions, Selectors } = PBRedux;

let totalSteps = 0;

const update = (changes: Parameters<typeof Actions.Challenge.update>[0]) =>
  store.dispatch(Actions.Challenge.update(changes));

/**
 * Midnight in local time, stored as text: at 15:00 on 1 June, 1 gives 2 June at 00:00.
 */
const startOfDay = (daysFromToday: number) =>
  String(dayjs().add(daysFromToday, 'day').startOf('day').toDate());

function start(): void {
  update({ wasStarted: true, availableAfterDate: startOfDay(0) });
  void Notifications.generate();
}

/** A challenge with one step per day. Disabled, since `initFramework` configures none. */
export const Challenge = {
  init({ stepsInChallenge }: ChallengeConfig): void {
    totalSteps = stepsInChallenge;
  },
  start,
  restart(): void {
    // The reset has to come before start, or it would wipe the state that start has just written.
    store.dispatch(Actions.Challenge.reset());
    start();
  },
  /** The caller has to check that a step is due today. */
  completeStep(): void {
    const { wasStarted, isCompleted, stepsCompleted } = Selectors.Challenge.getState(
      store.getState(),
    );
    if (!wasStarted || isCompleted) return;

    const next = stepsCompleted + 1;
    if (next === totalSteps) {
      update({ stepsCompleted: next, availableAfterDate: undefined, isCompleted: true });
    } else if (next < totalSteps) {
      update({ stepsCompleted: next, availableAfterDate: startOfDay(1) });
    }
    void Notifications.generate();
  },
  getStepsInChallenge: () => totalSteps,
  setCongratulationsWereShown: () => update({ isCongratulationsShown: true }),
};
