import { type DetectedCode } from './types';

/** Each reader writes the formats in its own way: "ean13", "ean_13". */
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
