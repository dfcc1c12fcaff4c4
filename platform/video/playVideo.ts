import { type VideoPlayer } from 'expo-video';

export const playVideo = (player: VideoPlayer) => player.play();

/** A phone's film ends with its screen. */
export const stopTimeUpdates = (_film: VideoPlayer) => {};
