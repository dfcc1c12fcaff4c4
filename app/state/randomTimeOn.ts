import { RandomUtils } from '@/framework/experiments/RandomUtils';

const upTo = (last: number) => String(RandomUtils.getInteger(0, last)).padStart(2, '0');

export const randomTimeOn = (day: string): string => `${day} ${upTo(23)}:${upTo(59)}:00`;
