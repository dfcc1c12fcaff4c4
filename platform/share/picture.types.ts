import { type View } from 'react-native';

/** Draws a view as a PNG with three pixels a point, and says where that lies. */
export type CapturePicture = (view: View) => Promise<string>;

interface SharedPicture {
  uri: string;
  title: string;
  message: string;
}

/** Hands a picture to another app that the person chooses; fails when they choose none. */
export type SharePicture = (picture: SharedPicture) => Promise<void>;

/** Puts a picture among the phone's photos; tells whether the person lets the app do that. */
export type SavePicture = (uri: string) => Promise<'saved' | 'denied'>;
