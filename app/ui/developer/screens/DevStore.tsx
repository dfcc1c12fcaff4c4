import { useState } from 'react';
import { store } from '@/app/state/store';
import { DevRows } from './DevRows';
import { DevScreen } from './DevScreen';

const readSlices = () =>
  Object.entries(store.getState()).map(([title, slice]) => ({
    title,
    value: typeof slice === 'object' && 'entities' in slice ? slice.entities : slice,
  }));

/** Shows a snapshot of the Redux store, taken when the screen opens. */
export function DevStore() {
  const [rows] = useState(readSlices);

  return (
    <DevScreen title="Store">
      <DevRows rows={rows} />
    </DevScreen>
  );
}
