import { type VideoPlayer } from 'expo-video';

export const playVideo = (film: VideoPlayer) => film.play();

/** A phone's film ends with its screen. */
export const stopTimeUpdates = (_film: VideoPlayer) => {};
