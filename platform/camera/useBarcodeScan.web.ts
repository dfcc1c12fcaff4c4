import { type RefObject, useEffect, useEffectEvent } from 'react';
import { openBarcodeReader } from './barcodeReader.web';
import { type CameraProps } from './types';

const SCAN_INTERVAL_MS = 100;
const HAVE_CURRENT_DATA = 2;

/** A `VideoFrame` doesn't copy the image, but some browsers lack it. */
const captureFrame = (video: HTMLVideoElement) =>
  'VideoFrame' in globalThis ? new VideoFrame(video) : createImageBitmap(video);

const waitForNextScan = () => new Promise(resolve => setTimeout(resolve, SCAN_INTERVAL_MS));

/** Scans the playing video for barcodes, one frame at a time. */
export function useBarcodeScan(
  video: RefObject<HTMLVideoElement | null>,
  { isActive, onCodes, onError }: CameraProps,
) {
  const isScanning = isActive && !!onCodes;
  const handleCodes = useEffectEvent((codes: Parameters<NonNullable<typeof onCodes>>[0]) =>
    onCodes?.(codes),
  );
  const handleError = useEffectEvent((error: unknown) => onError?.(error));

  useEffect(() => {
    if (!isScanning) return;
    let isCancelled = false;
    let reader: ReturnType<typeof openBarcodeReader> | undefined;

    async function scanFrame() {
      // Created before the first frame, so that it loads while the camera starts.
      reader ??= openBarcodeReader();
      if (!video.current || video.current.readyState < HAVE_CURRENT_DATA) return;
      const codes = await reader.read(await captureFrame(video.current));
      if (!isCancelled && codes.length > 0) handleCodes(codes);
    }
    async function scan() {
      let hasFailed = false;
      for (; !isCancelled; await waitForNextScan()) {
        try {
          await scanFrame();
        } catch (error) {
          // Scanning continues with the next frame. Only the first error is reported.
          if (!isCancelled && !hasFailed) handleError(error);
          hasFailed = true;
        }
      }
    }
    void scan();

    return () => {
      isCancelled = true;
      reader?.close();
    };
  }, [isScanning, video]);
}
