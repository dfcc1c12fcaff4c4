import { useState } from 'react';
import { toDayKey } from '@/app/state/dates';

/** The day that something is entered for; today stays the present day, also when midnight passes meanwhile. */
export const useChosenDay = (day?: string) =>
  useState(() => (day === toDayKey() ? undefined : day))[0];
