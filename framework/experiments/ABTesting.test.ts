/*
 * Tests how users enter, keep and leave experiment groups, both by random choice and through
 * remote config. The helper `run` plays one app start: it sets the mocked remote text, configures
 * a single experiment, syncs local and remote state and returns the membership from the store.
 * Calling it repeatedly within a test simulates later starts, because the store is only replaced
 * between tests.
 */
import { configureStore } from '@reduxjs/toolkit';
import { beforeEach, expect, test, vi } from 'vitest';
import { Analytics } from '@/framework/analytics/Analytics';
import { GlobalActions } from '@/framework/redux/GlobalActions';
import { PBReducers, PBRedux } from '@/framework/redux/PBRedux';
import { setSharedValues, store } from '@/framework/shared';
import { ABTesting } from './ABTesting';
import { type ExperimentConfig } from './types';

/**
 * vi.mock is moved above the imports, so the object its factory uses has to be hoisted too. The
 * factory reads `text` at each call, which lets tests change it later.
 */
const remote = vi.hoisted(() => ({ text: undefined as string | undefined }));
vi.mock('@/framework/remoteConfig/RemoteConfig', () => ({
  RemoteConfig: { getValueLikeString: () => remote.text },
}));

const ID = '[1] Colour';
const groups = { control: 'Control', test: 'Test1' };
/**
 * Replaces the real call so that nothing is reported, and counts how often a membership is
 * announced as started.
 */
const started = vi.spyOn(Analytics, 'startExperiment').mockReturnValue();

/**
 * `store` is a live import: after setSharedValues it refers to the new store, so this has to read
 * it at each call.
 */
const findMembership = () => PBRedux.Selectors.ABTesting.selectById(store.getState(), ID);

function run(experiment: Partial<ExperimentConfig>, remoteExperiments?: unknown) {
  // Strings are used as they are, which allows invalid JSON. Other values are serialized, and
  // undefined stays undefined, as if remote config had no value.
  remote.text =
    typeof remoteExperiments === 'string' ? remoteExperiments : JSON.stringify(remoteExperiments);
  ABTesting.init([{ id: ID, groups, ...experiment }], 'experiments');
  ABTesting.sync();
  ABTesting.syncRemote();
  return findMembership();
}

beforeEach(() => {
  // Clears the recorded calls but keeps the replacement, so the counts below start at zero in each
  // test.
  started.mockClear();
  setSharedValues({ store: configureStore({ reducer: PBReducers }), INSTALL_ID: 'install' });
  // Resets the remote values of the previous test.
  run({ disabled: true, isRemote: true }, {});
});

test('keeps a random group until the experiment ends, even if all data is cleared', () => {
  const first = run({});
  expect(first?.group).toMatch(/Control|Test1/);

  store.dispatch(GlobalActions.clearAllData());
  // An even random choice between two groups would match twenty times in a row about once in a
  // million runs, so this fails if the group is drawn again.
  for (let start = 0; start < 20; start++) expect(run({})).toEqual(first);
  expect(started).toHaveBeenCalledTimes(1);

  expect(run({ disabled: true })).toBeUndefined();
});

test.each<[string, Partial<ExperimentConfig>, unknown, string | undefined]>([
  ['enabled', {}, { [ID]: 'TRUE ' }, 'TRUE '],
  ['enabled by a number', {}, { [ID]: 1.0 }, '1'],
  ['enabled by an unknown group', {}, { [ID]: 'Test9' }, 'Test9'],
  ['excluded by its condition', { userMeetsConditions: () => false }, { [ID]: 'true' }, undefined],
  ['started manually', { manualStart: true }, { [ID]: 'true' }, undefined],
  ['disabled', {}, { [ID]: false }, undefined],
  ['missing', {}, {}, undefined],
  ['in an array', {}, [], undefined],
  ['in invalid JSON', {}, '<html>', undefined],
])(
  'only starts remote experiments that are enabled for the user: %s',
  (_, experiment, remoteExperiments, lastRemoteConfigValue) => {
    const membership = run({ isRemote: true, ...experiment }, remoteExperiments);
    // The value is stored as received: "TRUE " keeps its capitals and space although it enables
    // the experiment. The number 1.0 is serialized as 1 and stored as "1". For undefined, there is
    // no membership or no stored value.
    expect(membership?.lastRemoteConfigValue).toBe(lastRemoteConfigValue);
  },
);

test('remote config changes, keeps and ends a membership', () => {
  // Remote config can set a group regardless of these conditions.
  const experiment = { isRemote: true, manualStart: true, userMeetsConditions: () => false };
  // "test1" selects the group "Test1", so capitals don't matter here. Repeating it must not start
  // the experiment again, hence the single call expected below.
  expect(run(experiment, { [ID]: 'test1' })?.group).toBe('Test1');
  expect(run(experiment, { [ID]: 'test1' })?.group).toBe('Test1');
  expect(started).toHaveBeenCalledTimes(1);

  // A "0" keeps the existing group and is only recorded as the last value. It doesn't end the
  // membership.
  expect(run(experiment, { [ID]: '0' })).toEqual({
    id: ID,
    group: 'Test1',
    lastRemoteConfigValue: '0',
  });
  expect(run(experiment, { [ID]: 'Control' })?.group).toBe('Control');
  // The text "null" is valid JSON but holds no experiments object, and the membership survives it.
  // An empty object, in contrast, omits the experiment and ends the membership.
  expect(run(experiment, 'null')?.group).toBe('Control');
  expect(run(experiment, {})).toBeUndefined();
});

test('keeps a group that a developer has set if remote config omits the experiment', () => {
  ABTesting.forceStart({ id: ID, groups, isRemote: true });
  const membership = findMembership();
  // Without this check, the comparison below would also pass if both memberships were undefined.
  expect(membership).toBeDefined();
  expect(run({ isRemote: true }, {})).toEqual(membership);
});
