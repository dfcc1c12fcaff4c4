import { type Ref } from 'react';
import { type StyleProp, type ViewStyle } from 'react-native';

/** `denied` permissions can be requested again, `blocked` ones only changed in the settings. */
export type CameraPermission = 'granted' | 'denied' | 'blocked' | 'unavailable';

export type FlashMode = 'off' | 'on' | 'auto';

export interface DetectedCode {
  format: string;
  rawValue: string;
}

export interface CameraFeatures {
  hasFlash: boolean;
  canFocus: boolean;
}

export interface CameraHandle {
  /** Resolves to the photo's temporary URI. */
  takePhoto(flash?: FlashMode): Promise<string | undefined>;
  /** Focuses at a point in view coordinates. */
  focus(point: { x: number; y: number }): Promise<void>;
}

export interface CameraProps {
  ref?: Ref<CameraHandle>;
  position?: 'back' | 'front';
  /** For phones. Browsers use the argument of `takePhoto` instead. */
  flash?: FlashMode;
  isActive: boolean;
  /** If set, the camera scans for product barcodes. */
  onCodes?: (codes: DetectedCode[]) => void;
  onStarted?: (features: CameraFeatures) => void;
  onStopped?: () => void;
  /** Called if the camera can't be used, for example because another app is using it. */
  onUnavailable?: () => void;
  /** Called for unexpected errors, which should be reported. */
  onError?: (error: unknown) => void;
  style?: StyleProp<ViewStyle>;
}

export interface CameraPermissions {
  check(): Promise<CameraPermission>;
  /** Shows the permission dialog if it can still be shown. */
  request(): Promise<CameraPermission>;
  subscribe(listener: () => void): () => void;
}

export interface PickedPhoto {
  uri: string;
  /** 0 if the photo can't be read. */
  width: number;
}
