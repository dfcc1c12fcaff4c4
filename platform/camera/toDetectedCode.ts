import { type DetectedCode } from './types';

/** Barcode readers spell the formats differently, for example `ean13` and `ean_13`. */
const FORMATS: Record<string, string> = {
  ean13: 'ean-13',
  ean8: 'ean-8',
  upca: 'upc-a',
  upce: 'upc-e',
};

export const toDetectedCode = (format: string, rawValue: string): DetectedCode => ({
  format: FORMATS[format.replace('_', '')] ?? format,
  rawValue,
});
