import { type VideoPlayer } from 'expo-video';

/** The library leaves it uncaught when the browser can't play: its events tell of that as well. */
export function playVideo(player: VideoPlayer) {
  const { _mountedVideos } = player as unknown as { _mountedVideos: Set<HTMLVideoElement> };
  for (const video of _mountedVideos) video.play().catch(() => {});
}

/** It would go on reporting its position. */
export function stopTimeUpdates(player: VideoPlayer) {
  player.timeUpdateEventInterval = 0;
}
