import { useImperativeHandle } from 'react';
import { View } from 'react-native';
import { focusAt, takePhotoWithFlash } from './cameraTrack.web';
import { type CameraProps } from './types';
import { useBarcodeScan } from './useBarcodeScan.web';
import { useCameraStream } from './useCameraStream.web';

const VIDEO_STYLE = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
} as const;
const MIRRORED_VIDEO_STYLE = { ...VIDEO_STYLE, transform: 'scaleX(-1)' };

const JPEG_QUALITY = 0.95;

async function captureFrame(video: HTMLVideoElement) {
  const { videoWidth, videoHeight } = video;
  const canvas = new OffscreenCanvas(videoWidth, videoHeight);
  canvas.getContext('2d')!.drawImage(video, 0, 0);
  return canvas.convertToBlob({ type: 'image/jpeg', quality: JPEG_QUALITY });
}

/** Converts a point of the view to fractions of the video frame, which covers the view. */
function toFramePoint(video: HTMLVideoElement, { x, y }: { x: number; y: number }) {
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
    const getPlayingVideo = () => {
      const element = video.current;
      const [track] = (element?.srcObject as MediaStream | null)?.getVideoTracks() ?? [];
      if (!element?.videoWidth || !track) throw new Error('Camera is not ready');
      return { element, track };
    };
    return {
      async takePhoto(flash = 'off') {
        const { element, track } = getPlayingVideo();
        const photo = flash === 'off' ? captureFrame(element) : takePhotoWithFlash(track, flash);
        return URL.createObjectURL(await photo);
      },
      async focus(point) {
        const { element, track } = getPlayingVideo();
        await focusAt(track, toFramePoint(element, point));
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
          style={position === 'front' ? MIRRORED_VIDEO_STYLE : VIDEO_STYLE}
        />
      )}
    </View>
  );
}
