import { BarcodeDetector, prepareZXingModule } from 'barcode-detector/ponyfill';
import { toDetectedCode } from './toDetectedCode';
import { type DetectedCode } from './types';

export type BarcodeRequest = { wasmUrl: string } | { frame: ImageBitmap | VideoFrame };

export type BarcodeResponse = { codes: DetectedCode[] } | { error: string };

let detector: BarcodeDetector | undefined;

/** By default, the detector loads its WebAssembly file from a CDN. */
function createDetector(wasmUrl: string) {
  prepareZXingModule({ overrides: { locateFile: () => wasmUrl } });
  detector = new BarcodeDetector({ formats: ['ean_13', 'ean_8', 'upc_a', 'upc_e'] });
}

async function findCodes(frame: ImageBitmap | VideoFrame): Promise<BarcodeResponse> {
  try {
    const codes = (await detector?.detect(frame)) ?? [];
    return { codes: codes.map(({ format, rawValue }) => toDetectedCode(format, rawValue)) };
  } catch (error) {
    return { error: String(error) };
  } finally {
    frame.close();
  }
}

self.onmessage = async ({ data }: MessageEvent<BarcodeRequest>) => {
  if ('wasmUrl' in data) createDetector(data.wasmUrl);
  else self.postMessage(await findCodes(data.frame));
};
