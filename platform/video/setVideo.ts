import { type VideoPlayer } from 'expo-video';

export function seekVideo(player: VideoPlayer, seconds: number) {
  player.currentTime = seconds;
}

export function setVideoMuted(player: VideoPlayer, isMuted: boolean) {
  player.muted = isMuted;
}
