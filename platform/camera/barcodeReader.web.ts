import { Asset } from 'expo-asset';
import wasmFile from 'zxing-wasm/reader/zxing_reader.wasm';
import { type BarcodeResponse, type BarcodeRequest } from './barcodeWorker.web';
import { type DetectedCode } from './types';

/** Reads barcodes in a web worker, so that scanning doesn't block the page. */
export function openBarcodeReader() {
  // Metro replaces this URL with that of the worker's own bundle.
  const worker = new Worker(new URL('./barcodeWorker.web', window.location.href));
  const send = (request: BarcodeRequest, transfer: Transferable[] = []) =>
    worker.postMessage(request, transfer);
  const { uri } = Asset.fromModule(wasmFile);
  send({ wasmUrl: new URL(uri, window.location.href).href });

  return {
    read: (frame: ImageBitmap | VideoFrame) =>
      new Promise<DetectedCode[]>((resolve, reject) => {
        worker.onmessage = ({ data }: MessageEvent<BarcodeResponse>) =>
          'codes' in data ? resolve(data.codes) : reject(new Error(data.error));
        worker.onerror = ({ message }) => reject(new Error(message));
        send({ frame }, [frame]);
      }),
    close: () => worker.terminate(),
  };
}
