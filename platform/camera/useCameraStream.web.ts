import { useEffect, useEffectEvent, useRef, useSyncExternalStore } from 'react';
import { canFocus, hasFlash } from './cameraTrack.web';
import { type CameraProps } from './types';

/** No camera, used by another app, or not allowed by the user or the operating system. */
const EXPECTED_ERRORS = ['NotFoundError', 'NotReadableError', 'NotAllowedError'];

const openStream = (position: 'back' | 'front') =>
  navigator.mediaDevices.getUserMedia({
    video: {
      facingMode: { ideal: position === 'back' ? 'environment' : 'user' },
      width: { ideal: 1920 },
      height: { ideal: 1080 },
    },
  });

function subscribeToVisibility(listener: () => void) {
  document.addEventListener('visibilitychange', listener);
  return () => document.removeEventListener('visibilitychange', listener);
}

const isPageVisible = () => document.visibilityState === 'visible';

/** Plays the camera stream in the video element that receives the returned ref. */
export function useCameraStream({ position = 'back', isActive, ...events }: CameraProps) {
  const video = useRef<HTMLVideoElement>(null);
  // Phones may end the camera stream of a hidden page, so it restarts when the page is visible.
  const isRunning = useSyncExternalStore(subscribeToVisibility, isPageVisible) && isActive;
  const playStream = useEffectEvent(async (stream: MediaStream) => {
    const element = video.current;
    const [track] = stream.getVideoTracks();
    if (!element || !track) return;
    element.srcObject = stream;
    track.onended = () => events.onUnavailable?.();
    await element.play();
    const features = { canFocus: canFocus(track), hasFlash: false };
    events.onStarted?.(features);
    // Some cameras take a second to report their flash. Photos can be taken in the meantime.
    if ((await hasFlash(track)) && track.readyState === 'live') {
      events.onStarted?.({ ...features, hasFlash: true });
    }
  });
  const handleError = useEffectEvent((error: unknown) => {
    events.onUnavailable?.();
    if (!(error instanceof Error && EXPECTED_ERRORS.includes(error.name))) events.onError?.(error);
  });
  const handleStop = useEffectEvent(() => events.onStopped?.());

  useEffect(() => {
    if (!isRunning) return;
    let stream: MediaStream | undefined;
    let isCancelled = false;
    const stop = () => stream?.getTracks().forEach(track => track.stop());

    async function start() {
      try {
        stream = await openStream(position);
        if (isCancelled) stop();
        else await playStream(stream);
      } catch (error) {
        if (!isCancelled) handleError(error);
      }
    }
    void start();

    return () => {
      isCancelled = true;
      stop();
      handleStop();
    };
  }, [isRunning, position]);

  return video;
}
