/*
 * Checks what survives when all data is cleared, by changing several slices and comparing the
 * whole state with the initial one.
 */
import 'fake-indexeddb/auto';
import { expect, it } from 'vitest';
import { createStore } from './createStore';
import { Actions } from './redux';
import { Root } from './root';

it('clears everything except the install ID and experiments', () => {
  const store = createStore();
  const initialState = store.getState();
  store.dispatch(Actions.UserProperties.update({ uuid: 'me', calorieNorm: 2200 }));
  store.dispatch(Actions.ABTesting.upsertOne({ id: 'test', group: 'a' }));
  store.dispatch(Actions.Weights.upsertOne({ date: '2026-03-02', value: 70 }));
  store.dispatch(Actions.Root.update(Root.app));
  store.dispatch(Actions.Feedback.addLaunch());
  const { abTesting } = store.getState();

  store.dispatch(Actions.Global.clearAllData());
  // The calorie norm returns to its initial value and the install ID stays. `dataId` may be any
  // string, as it needn't match the initial one.
  const userProperties = { ...initialState.userProperties, uuid: 'me', dataId: expect.any(String) };
  expect(store.getState()).toEqual({ ...initialState, abTesting, userProperties });
});
