import { type RefObject, useEffect, useEffectEvent } from 'react';
import { openBarcodeReader } from './barcodeReader.web';
import { type CameraProps } from './types';

const PAUSE = 100;
const HAVE_FRAME = 2;

/** A video frame costs the page nothing; not every browser has them. */
const grabPicture = (video: HTMLVideoElement) =>
  'VideoFrame' in globalThis ? new VideoFrame(video) : createImageBitmap(video);

const nextLook = () => new Promise(resolve => setTimeout(resolve, PAUSE));

/** Searches the playing picture for barcodes, one look after the other. */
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
      // It gets ready while the camera starts.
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
          // The next picture may be a better one; one report of it is enough.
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
