import { type VideoPlayer } from 'expo-video';

export const playFilm = (film: VideoPlayer) => film.play();

/** A phone's film ends with its screen. */
export const leaveFilm = (_film: VideoPlayer) => {};
