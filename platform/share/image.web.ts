import { embedFonts } from '@/platform/launch/fontFaces.web';
import { type CaptureImage, type SaveImage, type ShareImage } from './image.types';

const FILE_NAME = 'Dovu.png';
const PIXEL_RATIO = 3;

let capturedUrl = '';

export const captureImage: CaptureImage = async view => {
  const element = view as unknown as HTMLElement;
  const { toBlob } = await import('html-to-image');
  const options = { pixelRatio: PIXEL_RATIO, fontEmbedCSS: await embedFonts(element) };
  // Safari omits photos from the first rendering.
  if ('GestureEvent' in globalThis) await toBlob(element, options);
  const image = await toBlob(element, options);
  if (!image) throw new Error('The picture could not be drawn');
  URL.revokeObjectURL(capturedUrl);
  return (capturedUrl = URL.createObjectURL(image));
};

function download(uri: string) {
  const link = document.createElement('a');
  link.href = uri;
  link.download = FILE_NAME;
  link.click();
}

/** Most desktop browsers can't share files, so the image is downloaded instead. */
export const shareImage: ShareImage = async ({ uri, title, message }) => {
  const image = await (await fetch(uri)).blob();
  const shareData = {
    files: [new File([image], FILE_NAME, { type: image.type })],
    title,
    text: message,
  };
  if (navigator.canShare?.(shareData)) await navigator.share(shareData);
  else download(uri);
};

export const saveImage: SaveImage = async uri => {
  download(uri);
  return 'saved';
};
