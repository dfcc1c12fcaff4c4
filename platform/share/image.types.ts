import { type View } from 'react-native';

/** Renders a view as a PNG with three pixels per point, and resolves to its URI. */
export type CaptureImage = (view: View) => Promise<string>;

interface SharedImage {
  uri: string;
  title: string;
  message: string;
}

/** Opens the share sheet. Rejects if the user cancels. */
export type ShareImage = (image: SharedImage) => Promise<void>;

/** Saves an image to the photo library. Resolves to `denied` without permission. */
export type SaveImage = (uri: string) => Promise<'saved' | 'denied'>;
