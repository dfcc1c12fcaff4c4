import { useState } from 'react';
import { toDayKey } from '@/app/state/dates';

/** Undefined for today, so that an entry saved after midnight gets the new day. */
export const useChosenDay = (day?: string) =>
  useState(() => (day === toDayKey() ? undefined : day))[0];
