import { Asset } from 'expo-asset';
import readerFile from 'zxing-wasm/reader/zxing_reader.wasm';
import { type BarcodeAnswer, type BarcodeQuestion } from './barcodeWorker.web';
import { type DetectedCode } from './types';

/** Reads barcodes in a web worker, so that scanning doesn't block the page. */
export function openBarcodeReader() {
  const worker = new Worker(new URL('./barcodeWorker.web', window.location.href));
  const send = (question: BarcodeQuestion, transfer: Transferable[] = []) =>
    worker.postMessage(question, transfer);
  const { uri } = Asset.fromModule(readerFile);
  send({ readerAddress: new URL(uri, window.location.href).href });

  return {
    read: (picture: ImageBitmap | VideoFrame) =>
      new Promise<DetectedCode[]>((resolve, reject) => {
        worker.onmessage = ({ data }: MessageEvent<BarcodeAnswer>) =>
          'codes' in data ? resolve(data.codes) : reject(new Error(data.error));
        worker.onerror = ({ message }) => reject(new Error(message));
        send({ picture }, [picture]);
      }),
    close: () => worker.terminate(),
  };
}
