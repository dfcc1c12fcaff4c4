import { type VideoPlayer } from 'expo-video';

/** `player.play()` doesn't catch rejected promises. The player's events report these errors, too. */
export function playVideo(player: VideoPlayer) {
  const { _mountedVideos } = player as unknown as { _mountedVideos: Set<HTMLVideoElement> };
  for (const video of _mountedVideos) video.play().catch(() => {});
}

/** In browsers, the player reports its position even after the screen is unmounted. */
export function stopTimeUpdates(player: VideoPlayer) {
  player.timeUpdateEventInterval = 0;
}
