import { type VideoPlayer } from 'expo-video';

// The React compiler doesn't allow components to modify the player that a hook returns.
export function seekVideo(player: VideoPlayer, seconds: number) {
  player.currentTime = seconds;
}

export function setVideoMuted(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}
