import { Images } from '@/app/assets/images';

const { blink, kick, still, turn, turnIdle } = Images.mascots.duck;

export const SEQUENCES = {
  // A still image with a single frame. `pause` shows it for longer.
  empty_state: { source: still, durationMs: 42 },
  blink_state: { source: blink, durationMs: 588 },
  kick_state: { source: kick, durationMs: 2394 },
  look_left_state: { source: turn, durationMs: 2226 },
  // Despite its name, the duck looks to both sides.
  look_left_idle_state: { source: turnIdle, durationMs: 2096 },
};

export type SequenceKey = keyof typeof SEQUENCES;

interface Sequence {
  sequenceKey: SequenceKey;
  durationMs: number;
}

const pause = (durationMs: number): Sequence => ({ sequenceKey: 'empty_state', durationMs });

const play = (sequenceKey: SequenceKey): Sequence => ({
  sequenceKey,
  durationMs: SEQUENCES[sequenceKey].durationMs,
});

/** Idle animations. Consecutive images must differ, or the next one never fires `onLoadEnd`. */
export const PLAYLIST = [
  pause(1000),
  play('blink_state'),
  pause(2000),
  play('blink_state'),
  pause(1000),
  play('look_left_state'),
  pause(1000),
  play('blink_state'),
  pause(2000),
  play('blink_state'),
  pause(1000),
  play('look_left_idle_state'),
];

export const TAP_SEQUENCE = play('kick_state');
