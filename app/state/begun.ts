import { reportError } from '@/platform/errors/errors';
import { nextStart } from '@/platform/storage/nextStart';

/** What somebody can begin and leave unfinished. */
export type Begun =
  'meals' | 'entry' | 'activity' | 'weighing' | 'signIn' | 'questionnaire' | 'webQuestionnaire';

/** Everything that is begun now, and what the last start has left and nobody has taken up yet. */
let all: Partial<Record<Begun, unknown>> | undefined;

function read() {
  if (all) return all;
  all = {};
  try {
    const left: unknown = JSON.parse(nextStart.take() ?? '{}');
    // Once there were only meals.
    all = Array.isArray(left) ? { meals: left } : { ...(left as typeof all) };
  } catch (error) {
    reportError(error, 'warning');
  }
  return all;
}

function write() {
  try {
    nextStart.leave(JSON.stringify(all));
  } catch (error) {
    // Full or forbidden: it lives as long as its screen.
    reportError(error, 'warning');
  }
}

/** Keeps what is begun through a reload, and while the phone has closed the app. */
export const begun = {
  /** By then it is known what the last start has left. */
  ready: nextStart.ready,

  /** Takes the place of what was kept before; undefined once it is finished or given up. */
  keep(name: Begun, value: unknown) {
    const kept = read();
    if (kept[name] === undefined && value === undefined) return;
    kept[name] = value;
    write();
  },
  get: (name: Begun): unknown => read()[name],

  /** Everything has been cleared: nothing that was entered stays behind. */
  clear() {
    if (!all) return;
    all = {};
    write();
  },

  /** Gives once what the last start has left: one that fails by it is followed by one without it. */
  take(name: Begun): unknown {
    const { [name]: value, ...others } = read();
    all = others;
    return value;
  },
};
