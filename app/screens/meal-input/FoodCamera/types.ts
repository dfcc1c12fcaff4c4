import { type MealCapture } from '@/app/ui/navigation/routeParams';

export type CameraCapture = Extract<MealCapture, { photoUri: string } | { barcode: object }>;

export interface FoodCamProps {
  onPhotoTaken: (capture: CameraCapture) => void;
  onClosePress: () => void;
  onInfoPress: () => void;
  /** Called when a capture or a selection from the library starts or ends. */
  onPhotoProcessing?: (isProcessing: boolean) => void;
  /** Whether a form covers the camera. */
  paused: boolean;
  needPermission?: boolean;
  isBarcodeMode?: boolean;
  /** Barcode that was just not recognized. It may still be in view. */
  failedBarcode?: string;
}
