import { type VideoPlayer } from 'expo-video';

export function seekVideo(film: VideoPlayer, seconds: number) {
  film.currentTime = seconds;
}

export function setVideoMuted(film: VideoPlayer, isMuted: boolean) {
  film.muted = isMuted;
}
