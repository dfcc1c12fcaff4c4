import { useState } from 'react';
import { toDayKey } from '@/app/state/dates';

/**
 * Day that a new entry belongs to. Returns `undefined` for today, so that the entry gets the
 * current day even if it is saved after midnight.
 */
export const useChosenDay = (day?: string) =>
  useState(() => (day === toDayKey() ? undefined : day))[0];
