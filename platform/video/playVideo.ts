import { type VideoPlayer } from 'expo-video';

export const playVideo = (player: VideoPlayer) => player.play();

/** On phones, the updates end when the screen is unmounted. */
export const stopTimeUpdates = (_player: VideoPlayer) => {};
