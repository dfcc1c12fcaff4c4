import { embedFonts } from '@/platform/launch/fontFaces.web';
import { type CapturePicture, type SavePicture, type SharePicture } from './picture.types';

const NAME = 'Dovu.png';
const PIXELS_A_POINT = 3;

let captured = '';

export const capturePicture: CapturePicture = async view => {
  const element = view as unknown as HTMLElement;
  const { toBlob } = await import('html-to-image');
  const options = { pixelRatio: PIXELS_A_POINT, fontEmbedCSS: await embedFonts(element) };
  // Safari omits photos from the first rendering.
  if ('GestureEvent' in globalThis) await toBlob(element, options);
  const picture = await toBlob(element, options);
  if (!picture) throw new Error('The picture could not be drawn');
  URL.revokeObjectURL(captured);
  return (captured = URL.createObjectURL(picture));
};

function download(uri: string) {
  const link = document.createElement('a');
  link.href = uri;
  link.download = NAME;
  link.click();
}

/** Most desktop browsers can't share files, so the image is downloaded instead. */
export const sharePicture: SharePicture = async ({ uri, title, message }) => {
  const picture = await (await fetch(uri)).blob();
  const shared = {
    files: [new File([picture], NAME, { type: picture.type })],
    title,
    text: message,
  };
  if (navigator.canShare?.(shared)) await navigator.share(shared);
  else download(uri);
};

export const savePicture: SavePicture = async uri => {
  download(uri);
  return 'saved';
};
