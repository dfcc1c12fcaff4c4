import { type VideoPlayer } from 'expo-video';

/** Playback errors are also reported by the player's events. */
export function playVideo(player: VideoPlayer) {
  const { _mountedVideos } = player as unknown as { _mountedVideos: Set<HTMLVideoElement> };
  for (const video of _mountedVideos) video.play().catch(() => {});
}

/** Otherwise the player continues to report its position. */
export function stopTimeUpdates(player: VideoPlayer) {
  player.timeUpdateEventInterval = 0;
}
