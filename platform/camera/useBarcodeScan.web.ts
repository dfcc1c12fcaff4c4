import { type RefObject, useEffect, useEffectEvent } from 'react';
import { openBarcodeReader } from './barcodeReader.web';
import { type CameraProps } from './types';

const PAUSE = 100;
const HAVE_FRAME = 2;

/** A `VideoFrame` doesn't copy the image, but some browsers lack it. */
const grabPicture = (video: HTMLVideoElement) =>
  'VideoFrame' in globalThis ? new VideoFrame(video) : createImageBitmap(video);

const nextLook = () => new Promise(resolve => setTimeout(resolve, PAUSE));

/** Scans the playing video for barcodes, one frame at a time. */
export function useBarcodeScan(
  video: RefObject<HTMLVideoElement | null>,
  { isActive, onCodes, onError }: CameraProps,
) {
  const isScanning = isActive && !!onCodes;
  const report = useEffectEvent((codes: Parameters<NonNullable<typeof onCodes>>[0]) =>
    onCodes?.(codes),
  );
  const fail = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    if (!isScanning) return;
    let isOver = false;
    let reader: ReturnType<typeof openBarcodeReader> | undefined;

    async function look() {
      // Created before the first frame, so that it loads while the camera starts.
      reader ??= openBarcodeReader();
      if (!video.current || video.current.readyState < HAVE_FRAME) return;
      const codes = await reader.read(await grabPicture(video.current));
      if (!isOver && codes.length > 0) report(codes);
    }
    async function scan() {
      let hasFailed = false;
      for (; !isOver; await nextLook()) {
        try {
          await look();
        } catch (error) {
          // Scanning continues with the next frame. Only the first error is reported.
          if (!isOver && !hasFailed) fail(error);
          hasFailed = true;
        }
      }
    }
    void scan();

    return () => {
      isOver = true;
      reader?.close();
    };
  }, [isScanning, video]);
}
