import { PLAYLIST, type SequenceKey, TAP_SEQUENCE } from './sequences';

export interface DuckSequenceState {
  sequenceKey: SequenceKey;
  /** Starts when the image has loaded. */
  durationMs: number;
  isTapped: boolean;
  /** Position in the playlist. During the reaction to a tap, the entry that follows. */
  entryIndex: number;
  /** Increases with every change. */
  iteration: number;
}

function getPlaylistState(entryIndex: number, iteration: number): DuckSequenceState {
  const { sequenceKey, durationMs } = PLAYLIST[entryIndex] ?? TAP_SEQUENCE;
  return { sequenceKey, durationMs, isTapped: false, entryIndex, iteration };
}

const getNextIndex = ({ entryIndex }: DuckSequenceState) => (entryIndex + 1) % PLAYLIST.length;

export const getInitialSequenceState = () => getPlaylistState(0, 0);

/** Ignores taps while the reaction to a tap is playing. */
export const getPressedSequenceState = (state: DuckSequenceState): DuckSequenceState =>
  state.isTapped
    ? state
    : {
        ...TAP_SEQUENCE,
        isTapped: true,
        entryIndex: getNextIndex(state),
        iteration: state.iteration + 1,
      };

export const getEndedSequenceState = (state: DuckSequenceState): DuckSequenceState =>
  getPlaylistState(state.isTapped ? state.entryIndex : getNextIndex(state), state.iteration + 1);
