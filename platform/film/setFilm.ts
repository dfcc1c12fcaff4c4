import { type VideoPlayer } from 'expo-video';

export function seekFilm(film: VideoPlayer, seconds: number) {
  film.currentTime = seconds;
}

export function muteFilm(film: VideoPlayer, isMuted: boolean) {
  film.muted = isMuted;
}
