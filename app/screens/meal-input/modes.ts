import { type TFunction } from 'i18next';
import { MealInputEntryMode } from '@/app/ui/navigation/routeParams';

export interface ModeItem {
  value: MealInputEntryMode;
  title: string;
}

const { describe, cameraScanner, barcodeScanner, favorites, manual } = MealInputEntryMode;

/** In the order of the picker. Without a barcode mode, the photo mode also scans barcodes. */
export const listModes = (t: TFunction, hasBarcodeMode: boolean): ModeItem[] => [
  { value: describe, title: t('camera.describe') },
  { value: cameraScanner, title: t('camera.photo') },
  ...(hasBarcodeMode ? [{ value: barcodeScanner, title: t('camera.barcode') }] : []),
  { value: favorites, title: t('favoriteMeal.title') },
  { value: manual, title: t('camera.manual') },
];

export const needsCamera = (mode: MealInputEntryMode) =>
  mode === cameraScanner || mode === barcodeScanner;
