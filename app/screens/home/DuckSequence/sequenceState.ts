import { PLAYLIST, type SequenceKey, TAP_SEQUENCE } from './sequences';

export interface DuckSequenceState {
  sequenceKey: SequenceKey;
  /** How long it is shown once its picture has loaded. */
  durationMs: number;
  isTapped: boolean;
  /** Where the playlist stands; while the duck answers a tap, where it goes on. */
  entryIndex: number;
  /** Counts the changes. */
  iteration: number;
}

function getPlaylistState(entryIndex: number, iteration: number): DuckSequenceState {
  const { sequenceKey, durationMs } = PLAYLIST[entryIndex] ?? TAP_SEQUENCE;
  return { sequenceKey, durationMs, isTapped: false, entryIndex, iteration };
}

const getNextIndex = ({ entryIndex }: DuckSequenceState) => (entryIndex + 1) % PLAYLIST.length;

export const getInitialSequenceState = () => getPlaylistState(0, 0);

/** The duck answers one tap at a time. */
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
