const LENGTHS = {
  'ean-13': [13],
  'ean-8': [8],
  'upc-a': [12],
  'upc-e': [6, 7, 8],
};

type BarcodeFormat = keyof typeof LENGTHS;

export interface ScannedBarcode {
  type: BarcodeFormat;
  /** Digits only. */
  value: string;
}

const isBarcodeFormat = (format: string): format is BarcodeFormat => Object.hasOwn(LENGTHS, format);

/** Returns undefined if the scanned code isn't a product code. */
export function getValidatedBarcode(type: string, rawValue: string): ScannedBarcode | undefined {
  if (!isBarcodeFormat(type)) return undefined;
  const digits = rawValue.replace(/[^0-9]/g, '');
  // A UPC-A code that was reported as EAN-13, with a leading zero.
  const isUpcA = type === 'ean-13' && digits.length === 13 && digits.startsWith('0');
  const barcode: ScannedBarcode = isUpcA
    ? { type: 'upc-a', value: digits.slice(1) }
    : { type, value: digits };
  return LENGTHS[barcode.type].includes(barcode.value.length) ? barcode : undefined;
}
