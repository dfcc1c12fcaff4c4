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

async function getWidth(uri: string) {
  const picture = new Image();
  picture.src = uri;
  await picture.decode().catch(() => {});
  return picture.naturalWidth;
}

/** Lets the person choose a photo; nothing when they don't. */
export async function pickPhoto(): Promise<PickedPhoto | undefined> {
  const file = await chooseFile();
  if (!file) return undefined;
  const uri = URL.createObjectURL(file);
  return { uri, width: await getWidth(uri) };
}
