import { type PickedPhoto } from './types';

function chooseFile() {
  const input = document.createElement('input');
  input.type = 'file';
  input.accept = 'image/*';
  return new Promise<File | undefined>(resolve => {
    input.onchange = () => resolve(input.files?.[0]);
    input.oncancel = () => resolve(undefined);
    input.click();
  });
}

/** Resolves when the file is loaded, long before a large photo is decoded. */
const getWidth = (uri: string) =>
  new Promise<number>(resolve => {
    const image = new Image();
    image.onload = image.onerror = () => resolve(image.naturalWidth);
    image.src = uri;
  });

/** Resolves to `undefined` if the user cancels. */
export async function pickPhoto(): Promise<PickedPhoto | undefined> {
  const file = await chooseFile();
  if (!file) return undefined;
  const uri = URL.createObjectURL(file);
  return { uri, width: await getWidth(uri) };
}
