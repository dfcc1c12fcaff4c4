import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import { focusAt, takeWithFlash } from './cameraTrack.web';
import { type CameraProps } from './types';
import { useBarcodeScan } from './useBarcodeScan.web';
import { useCameraStream } from './useCameraStream.web';

const FILLING = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
const MIRRORED = { ...FILLING, transform: 'scaleX(-1)' };

const QUALITY = 0.95;

async function grabFrame(video: HTMLVideoElement) {
  const { videoWidth, videoHeight } = video;
  const canvas = new OffscreenCanvas(videoWidth, videoHeight);
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: QUALITY });
}

/** Converts a point of the view to fractions of the video frame, which covers the view. */
function toPicturePoint(video: HTMLVideoElement, { x, y }: { x: number; y: number }) {
  const { videoWidth, videoHeight, clientWidth, clientHeight } = video;
  const scale = Math.max(clientWidth / videoWidth, clientHeight / videoHeight);
  return {
    x: 0.5 + (x - clientWidth / 2) / (videoWidth * scale),
    y: 0.5 + (y - clientHeight / 2) / (videoHeight * scale),
  };
}

export function Camera(props: CameraProps) {
  const { ref, style, isActive, position } = props;
  const video = useCameraStream(props);
  useBarcodeScan(video, props);

  useImperativeHandle(ref, () => {
    const getPlaying = () => {
      const element = video.current;
      const [track] = (element?.srcObject as MediaStream | null)?.getVideoTracks() ?? [];
      if (!element?.videoWidth || !track) throw new Error('Camera is not ready');
      return { element, track };
    };
    return {
      async takePhoto(flash = 'off') {
        const { element, track } = getPlaying();
        const photo = flash === 'off' ? grabFrame(element) : takeWithFlash(track, flash);
        return URL.createObjectURL(await photo);
      },
      async focus(point) {
        const { element, track } = getPlaying();
        await focusAt(track, toPicturePoint(element, point));
      },
    };
  });

  return (
    <View style={style}>
      {isActive && (
        <video
          ref={video}
          aria-hidden
          muted
          playsInline
          style={position === 'front' ? MIRRORED : FILLING}
        />
      )}
    </View>
  );
}
