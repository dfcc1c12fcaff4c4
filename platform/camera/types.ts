import { type Ref } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

/** "denied" can still be asked for; "blocked" only changes in the settings. */
export type CameraPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type FlashMode = 'off' | 'on' | 'auto';

/** A barcode as the reader reports it, in any of its formats. */
export interface DetectedCode {
  format: string;
  rawValue: string;
}

export interface CameraFeatures {
  hasFlash: boolean;
  canFocus: boolean;
}

export interface CameraHandle {
  /** Yields the photo's address, a temporary one. */
  takePhoto(flash?: FlashMode): Promise<string | undefined>;
  /** Sharpens what is seen at a point of the view. */
  focus(point: { x: number; y: number }): Promise<void>;
}

export interface CameraProps {
  ref?: Ref<CameraHandle>;
  position?: 'back' | 'front';
  flash?: FlashMode;
  isActive: boolean;
  /** Given, the picture is searched for product barcodes. */
  onCodes?: (codes: DetectedCode[]) => void;
  onStarted?: (features: CameraFeatures) => void;
  onStopped?: () => void;
  /** There is no such camera, or another app holds it. */
  onUnavailable?: () => void;
  onError?: (error: unknown) => void;
  style?: StyleProp<ViewStyle>;
}

export interface CameraPermissions {
  check(): Promise<CameraPermission>;
  /** Asks the person, where that is still possible. */
  request(): Promise<CameraPermission>;
  /** Returns how to stop listening. */
  onMayHaveChanged(listener: () => void): () => void;
}

export interface PickedPhoto {
  uri: string;
  /** 0 when the photo can't be read. */
  width: number;
}
