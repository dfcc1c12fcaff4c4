import { type VideoPlayer } from 'expo-video';

/** The library leaves it uncaught when the browser can't play: its events tell of that as well. */
export function playVideo(film: VideoPlayer) {
  const { _mountedVideos } = film as unknown as { _mountedVideos: Set<HTMLVideoElement> };
  for (const video of _mountedVideos) video.play().catch(() => {});
}

/** It would go on reporting its position. */
export function stopTimeUpdates(film: VideoPlayer) {
  film.timeUpdateEventInterval = 0;
}
