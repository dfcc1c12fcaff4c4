import { type MealCapture } from '@/app/ui/navigation/routeParams';

export type CameraCapture = Extract<MealCapture, { photoUri: string } | { barcode: object }>;

export interface FoodCamProps {
  onPhotoTaken: (capture: CameraCapture) => void;
  onClosePress: () => void;
  onInfoPress: () => void;
  /** A capture or a pick from the library began or ended. */
  onPhotoProcessing?: (isProcessing: boolean) => void;
  /** Covered by another way to enter a meal. */
  paused: boolean;
  needPermission?: boolean;
  isBarcodeMode?: boolean;
  /** It has just failed, and may still be in the picture. */
  failedBarcode?: string;
}
