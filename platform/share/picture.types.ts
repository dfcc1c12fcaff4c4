import { type View } from 'react-native';

/** Renders a view as a PNG with three pixels per point, and resolves to its URI. */
export type CapturePicture = (view: View) => Promise<string>;

interface SharedPicture {
  uri: string;
  title: string;
  message: string;
}

/** Opens the share sheet. Rejects if the user cancels. */
export type SharePicture = (picture: SharedPicture) => Promise<void>;

/** Saves an image to the photo library. Resolves to `denied` without permission. */
export type SavePicture = (uri: string) => Promise<'saved' | 'denied'>;
