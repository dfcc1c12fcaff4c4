import {
  MealInputDescribeMode,
  type MealInputEntryParams,
  MealInputEntryMode,
} from '@/app/ui/navigation/routeParams';

const { cameraScanner, barcodeScanner, describe, manual } = MealInputEntryMode;

export const LOG_OPTIONS = [
  {
    option: 'photo',
    translationKey: 'logOptionsModal.takePhoto',
    emoji: '\u{1F4F8}',
    params: { mode: cameraScanner },
  },
  {
    option: 'barcode',
    translationKey: 'logOptionsModal.scanBarcode',
    emoji: '\u{1F3F7}\u{FE0F}',
    // If the screen has no barcode mode, it opens the photo mode, which also scans barcodes.
    params: { mode: barcodeScanner },
  },
  {
    option: 'voice',
    translationKey: 'logOptionsModal.voiceLogging',
    emoji: '\u{1F399}\u{FE0F}',
    params: { mode: describe, describeMode: MealInputDescribeMode.voice },
  },
  {
    option: 'text',
    translationKey: 'logOptionsModal.textInput',
    emoji: '\u{2328}\u{FE0F}',
    params: { mode: describe, describeMode: MealInputDescribeMode.text },
  },
  {
    option: 'manual',
    translationKey: 'logOptionsModal.caloriesInput',
    emoji: '\u{1F522}',
    params: { mode: manual },
  },
] as const satisfies { params: MealInputEntryParams; [key: string]: unknown }[];

export type LogOption = (typeof LOG_OPTIONS)[number];
