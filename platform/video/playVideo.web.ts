import { type VideoPlayer } from 'expo-video';

/**
 * If the browser can't play the video, expo-video doesn't handle the rejected promise. Its events
 * report the error too.
 */
export function playVideo(player: VideoPlayer) {
  const { _mountedVideos } = player as unknown as { _mountedVideos: Set<HTMLVideoElement> };
  for (const video of _mountedVideos) video.play().catch(() => {});
}

/** Otherwise the player continues to report its position. */
export function stopTimeUpdates(player: VideoPlayer) {
  player.timeUpdateEventInterval = 0;
}
