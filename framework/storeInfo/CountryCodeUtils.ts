import { ISO2_BY_ISO3 } from '@/platform/device/countryCodes';

export const CountryCodeUtils = {
  /** Converts `DEU` to `DE`. Returns undefined for unknown codes. */
  ISO3toISO2: (code: string) => ISO2_BY_ISO3.get(code),
};
