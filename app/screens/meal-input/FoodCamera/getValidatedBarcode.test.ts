import { expect, test } from 'vitest';
import { toDetectedCode } from '@/platform/camera/toDetectedCode';
import { getValidatedBarcode } from './getValidatedBarcode';

test.each([
  ['ean13', '4006381333931', 'ean-13 4006381333931'],
  ['ean_13', '4006381-33393 1', 'ean-13 4006381333931'],
  ['ean_13', '0036000291452', 'upc-a 036000291452'],
  ['ean_13', '036000291452', undefined],
  ['ean_8', '96385074', 'ean-8 96385074'],
  ['ean8', '9638507', undefined],
  ['upc_a', '036000291452', 'upc-a 036000291452'],
  ['upc_a', '0036000291452', undefined],
  ['upc_e', '12345', undefined],
  ['upc_e', '123456', 'upc-e 123456'],
  ['upc_e', '12345678', 'upc-e 12345678'],
  ['upc_e', '123456789', undefined],
  ['qr', '4006381333931', undefined],
  ['ean13', 'no digits', undefined],
])('%s %s is the product code %s', (name, text, expected) => {
  const { format, rawValue } = toDetectedCode(name, text);
  const barcode = getValidatedBarcode(format, rawValue);
  expect(barcode && `${barcode.type} ${barcode.value}`).toBe(expected);
});
