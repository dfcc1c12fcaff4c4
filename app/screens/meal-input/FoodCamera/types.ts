import { type MealCapture } from '@/app/ui/navigation/routeParams';

export type CameraCapture = Extract<MealCapture, { photoUri: string } | { barcode: object }>;

export interface FoodCamProps {
  /** Also called for barcodes. */
  onPhotoTaken: (capture: CameraCapture) => void;
  onClosePress: () => void;
  onInfoPress: () => void;
  /** Called when a capture or a selection from the library starts or ends. */
  onPhotoProcessing?: (isProcessing: boolean) => void;
  /** Whether a form covers the camera. */
  paused: boolean;
  /** Whether to request the camera permission, and to show an explanation if it is denied. */
  needPermission?: boolean;
  isBarcodeMode?: boolean;
  /** Barcode whose recognition has just failed. It may still be in view. */
  failedBarcode?: string;
}
